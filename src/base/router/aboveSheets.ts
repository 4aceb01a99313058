import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** Where the app draws its sheets itself, each screen opens above what was there before. */
export const openAboveSheets = <Part>(_navigator: string, router: Part): Part => router;
export const getPlacement = (_route: object): NativeStackNavigationOptions | undefined => undefined;
