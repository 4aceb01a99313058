import { setStringAsync } from 'expo-clipboard';
import { AppState } from 'react-native';

const RETRY_MS = 2000;

let copies = 0;

/** Only an app that is in use may change the clipboard. */
const clear = async (): Promise<boolean> =>
  AppState.currentState === 'active' && setStringAsync('');

function clearLater(copy: number, delayMs: number): void {
  setTimeout(async () => {
    if (copy === copies && !(await clear().catch(() => false))) clearLater(copy, RETRY_MS);
  }, delayMs);
}

/**
 * Copies, and takes a text with a lifetime off the clipboard again, also once its screen has closed,
 * unless another was copied here since. It doesn't look at what is there: an iPhone would ask the
 * customer out of nowhere whether it may, and so would a browser.
 */
export async function copyText(text: string, lifetimeMs?: number): Promise<boolean> {
  if (!(await setStringAsync(text).catch(() => false))) return false;
  copies += 1;
  if (lifetimeMs) clearLater(copies, lifetimeMs);
  return true;
}
