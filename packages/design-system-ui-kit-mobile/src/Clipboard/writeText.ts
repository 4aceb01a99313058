import { setStringAsync } from 'expo-clipboard';

/** False, or a failure, where the clipboard hasn't taken the text. */
export const writeText = (text: string): Promise<boolean> => setStringAsync(text);
