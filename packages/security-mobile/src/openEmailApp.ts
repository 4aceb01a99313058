import { getLogger } from '@frontend/logger';
import { Linking, Platform } from 'react-native';

/** Android has no address for an inbox; this one at least opens the app that holds it. */
const INBOX = Platform.select({ ios: 'message://', default: 'mailto:' });

export const openEmailApp: (() => void) | undefined = () =>
  void Linking.openURL(INBOX).catch((error) =>
    getLogger('open-email-app').warn('No e-mail app opened', { error }),
  );
