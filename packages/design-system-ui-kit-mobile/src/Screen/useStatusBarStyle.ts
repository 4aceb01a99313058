import { useIsDarkTheme } from '@frontend/design-system-core';

/** The colour of the status bar's content, as navigators take it. */
export const useStatusBarStyle = (): 'dark' | 'light' => (useIsDarkTheme() ? 'light' : 'dark');
