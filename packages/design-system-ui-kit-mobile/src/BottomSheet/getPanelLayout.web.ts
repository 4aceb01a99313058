import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { PanelLayoutOptions } from './getPanelLayout';

/** Lets the screen below show through: in browsers, the panel draws its sheet itself. */
export const getPanelLayout = (_options: PanelLayoutOptions): NativeStackNavigationOptions => ({
  presentation: 'transparentModal',
  contentStyle: { backgroundColor: 'transparent' },
});
