import { persistentStorage } from '@frontend/storage';
import { useRootNavigation } from '../../../base/navigation';

/** Of the device, whoever is signed in. Installed apps hold a plain boolean under this name. */
export const FUTURES_FTUE_SEEN_KEY = 'FUTURES_FTUE_SEEN';

const markFtueAsSeen = () => persistentStorage.set(FUTURES_FTUE_SEEN_KEY, true);

/** Whether this device has shown the introduction. A change shows with the next render. */
export function useFuturesFtue() {
  'use no memo'; // The mark is read from storage on every render.
  const navigation = useRootNavigation();
  return {
    hasSeenFtue: persistentStorage.getBoolean(FUTURES_FTUE_SEEN_KEY) ?? false,
    markFtueAsSeen,
    navigateToFtue: (asset: string) => navigation.navigate('FuturesIntroPanel', { asset }),
  };
}
