import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { Inert } from '#/platform/Inert';

/** A page of tabs that lie side by side: all but one are out of sight. */
export const TabPage = ({ children }: PropsWithChildren) => <Inert isInert={!useIsFocused()}>{children}</Inert>;
