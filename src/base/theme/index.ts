export { AppThemeProvider } from './AppThemeProvider';
export { DarkTheme } from './fixedThemes';
export { ThemeWrapper } from './ThemeWrapper';
