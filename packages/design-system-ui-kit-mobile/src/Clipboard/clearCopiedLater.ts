import { setStringAsync } from 'expo-clipboard';
import { AppState } from 'react-native';
import { isStillCopied } from './isStillCopied';

const RETRY_MS = 2000;

/** Only an app that is in use may look at the clipboard and change it. */
async function clear(text: string): Promise<boolean> {
  if (AppState.currentState !== 'active') return false;
  return !(await isStillCopied(text)) || (await setStringAsync(''));
}

/** Takes a secret off the clipboard, also once the screen that it was copied from has closed. */
export function clearCopiedLater(text: string, delayMs: number): void {
  setTimeout(async () => {
    if (!(await clear(text).catch(() => false))) clearCopiedLater(text, RETRY_MS);
  }, delayMs);
}
