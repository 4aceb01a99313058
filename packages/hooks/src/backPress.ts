import { BackHandler } from 'react-native';

/** Hears the system's back. The latest is asked first, and no other once one answers true. */
export function onBackPress(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

/** Only a browser's history has to ask: a phone does so by itself. */
export const pressBack = (): boolean => false;
