/*
 * Hands a text to the system's share sheet once getLeavingSheet has settled; if that rejects, no
 * sheet opens.
 */
import { getLeavingSheet } from '@frontend/hooks';
import { Share } from 'react-native';

export interface ShareOutcome {
  action: string;
  activityType?: string | null;
}

export async function shareText(message: string, title?: string): Promise<ShareOutcome> {
  await getLeavingSheet();
  return Share.share({ message, title });
}
