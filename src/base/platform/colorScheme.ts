import type { ColorScheme } from '@frontend/app-core';
import { Appearance } from 'react-native';

export { colorScheme$ } from './colorSchemeStream';

/** Without a scheme the app follows the system again. */
export function setColorScheme(scheme: ColorScheme | undefined): void {
  Appearance.setColorScheme(scheme ?? 'unspecified');
}
