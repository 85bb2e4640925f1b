import { type PropsWithChildren, useContext, useState } from 'react';
import { ModalLine } from './modalLine';

/** A modal in here opens by itself, and so it waits on every phone until no other is open. */
export function Unasked({ children }: PropsWithChildren) {
  const line = useContext(ModalLine);
  const [behindAll] = useState(() => ({ join: (start: () => void) => line.join(start, true) }));
  return <ModalLine value={behindAll}>{children}</ModalLine>;
}
