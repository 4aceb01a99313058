/*
 * Compares the clipboard's present text with the given one, exactly.
 */
import { getStringAsync } from 'expo-clipboard';

export const isStillCopied = async (text: string): Promise<boolean> =>
  (await getStringAsync()) === text;
