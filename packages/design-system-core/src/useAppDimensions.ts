import { type ScaledSize, useWindowDimensions } from 'react-native';
import { MAX_APP_WIDTH } from './appWindow';

/** The room that the app has, which in a desktop browser is narrower than the window. */
export function useAppDimensions(): ScaledSize {
  const window = useWindowDimensions();
  return { ...window, width: Math.min(window.width, MAX_APP_WIDTH) };
}

/** On the smallest phones, 320 points wide, a row of words needs smaller type or fewer words. */
export const useIsNarrow = (): boolean => useAppDimensions().width < 360;
