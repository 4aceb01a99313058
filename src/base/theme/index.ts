export * from './AppThemeProvider';
export * from './fixedThemes';
export * from './ThemeWrapper';
