import type { InertProps } from './Inert';

/** Keeps the Tab key away from content that is out of sight. */
export const Inert = ({ isInert, children }: InertProps) => (
  <div inert={isInert} style={{ display: 'contents' }}>
    {children}
  </div>
);
