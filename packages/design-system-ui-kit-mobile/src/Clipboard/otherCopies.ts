import { addClipboardListener, getStringAsync } from 'expo-clipboard';
import { Platform } from 'react-native';

/** Also of what is copied by hand and, on the way back to an iPhone's app, of what was in another. */
export function listenForCopies(onCopy: () => void): () => void {
  const listener = addClipboardListener(onCopy);
  return () => listener.remove();
}

/**
 * Android doesn't tell what was copied in another app, but lets this one read its own text without a
 * word; it reads nothing where it may not look. An iPhone would ask the customer out of nowhere.
 */
export const mayStillBeCopied = async (text: string): Promise<boolean> =>
  Platform.OS !== 'android' || ['', text].includes(await getStringAsync());
