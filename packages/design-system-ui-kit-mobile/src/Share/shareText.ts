import { Share } from 'react-native';

export interface ShareOutcome {
  action: string;
  activityType?: string | null;
}

export const shareText = (message: string, title?: string): Promise<ShareOutcome> =>
  Share.share({ message, title });
