import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { Inert } from '#/platform/Inert';

/** A page under tabs: while another one is open, it is out of sight, and no key leads there. */
export const TabPage = ({ children }: PropsWithChildren) => <Inert isInert={!useIsFocused()}>{children}</Inert>;
