import type { StatusBarProps } from 'expo-status-bar';

/** An iPhone lets either the screens or this choose the texts' colour, which else follows the app's. */
export const StatusBar = (_props: StatusBarProps) => null;
