/*
 * Hands the default theme to components through a context, whose initial value is that same theme,
 * so useTheme also works without a provider.
 */
import { createContext, type PropsWithChildren, useContext } from 'react';
import { DEFAULT_THEME, type Theme, themes } from './theme';

const ThemeContext = createContext<Theme>(themes[DEFAULT_THEME]);

export function ThemeProvider({ children }: PropsWithChildren) {
  return <ThemeContext value={themes[DEFAULT_THEME]}>{children}</ThemeContext>;
}

export function useTheme(): Theme {
  return useContext(ThemeContext);
}
