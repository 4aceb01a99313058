import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { keepForSharing, useFileOperations } from './useFileOperations';

export interface Picture {
  view: View;
  /** Of the file, without its ending. */
  name: string;
  message: string;
}

export interface SendOutcome {
  wasShared: boolean;
  /** The app that took it, as far as the system tells. */
  activityType?: string;
}

/** Makes a picture of a view and offers it through the share sheet. */
export function useSendPicture() {
  const { renameFile } = useFileOperations();
  return async ({ view, name, message }: Picture): Promise<SendOutcome> => {
    const captured = await captureRef(view, { format: 'png', result: 'tmpfile' });
    const url = await renameFile(await keepForSharing(captured), name);
    // The platform's own sheet takes no picture together with a text on Android.
    const { default: Share } = await import('react-native-share');
    const { success, dismissedAction, ...sheet } = await Share.open({
      failOnCancel: false,
      message,
      type: 'image/png',
      url,
    });
    return { wasShared: success && !dismissedAction, activityType: sheet.message || undefined };
  };
}
