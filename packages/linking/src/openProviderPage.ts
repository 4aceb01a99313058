import { getLeavingSheet } from '@frontend/hooks';
import { openAuthSessionAsync } from 'expo-web-browser';

/** Gives the answer that the page ends with, or nothing when it is closed. */
export async function openProviderPage(url: string): Promise<string | undefined> {
  await getLeavingSheet();
  const result = await openAuthSessionAsync(url, 'vorlan://provider');
  return result.type === 'success' ? result.url.split('#')[1] : undefined;
}
