export * from './AppThemeProvider';
export * from './ThemeWrapper';
