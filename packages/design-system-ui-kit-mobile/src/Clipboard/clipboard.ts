import { addClipboardListener, getStringAsync, setStringAsync } from 'expo-clipboard';
import { AppState, Platform } from 'react-native';

/** The system tells of a copy a moment later, on the way back to an iPhone's app also of one in another. */
const NEWS_MS = 500;

const wait = (durationMs: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, durationMs));

export interface Copy {
  isReplaced: boolean;
}

/** False, or a failure, where the clipboard hasn't taken the text. */
export const writeText = (text: string): Promise<boolean> => setStringAsync(text);

/**
 * Android doesn't tell what was copied in another app, but lets this one read its own text without a
 * word; it reads nothing where it may not look. An iPhone would ask the customer out of nowhere.
 */
const mayStillBeCopied = async (text: string): Promise<boolean> =>
  Platform.OS !== 'android' || ['', text].includes(await getStringAsync());

/** Takes a text off the clipboard, unless something else is copied before. */
export async function clearLater(text: string, lifetimeMs: number, copy: Copy) {
  await wait(NEWS_MS);
  const listener = addClipboardListener(() => {
    copy.isReplaced = true;
  });
  await wait(lifetimeMs - NEWS_MS);
  // Only an app that is in use may change the clipboard.
  while (AppState.currentState !== 'active') await wait(NEWS_MS);
  await wait(NEWS_MS);
  listener.remove();
  if (!copy.isReplaced && (await mayStillBeCopied(text))) await setStringAsync('');
}
