/*
 * Defines the English texts of the update screens and the notification, and exports two ways to
 * read them. Components use the hook, while code that runs outside rendering, such as the toasts
 * of OtaUpdatesScreen, uses t directly. Both take the dotted keys below.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * OtaUpdatesScreen puts its status keys together at run time from 'updatesScreen.status.' and the
 * manager's status, so 'downloading' reads 'Downloading…'. A new status needs a key here, and a
 * renamed key has to be renamed in the tables under lang as well.
 */
export const { t, useTranslation } = defineTexts({
  'forceUpdate.downloading': 'Getting an important update. This only takes a moment.',
  'forceUpdate.slow.title': 'The update is taking a while',
  'forceUpdate.slow.body':
    'It goes on by itself. You can also get the newest version from the store, or use this one for now.',
  'forceUpdate.restarting': 'Starting the app again…',
  'forceUpdate.pending.title': 'An important update is ready',
  'forceUpdate.pending.body':
    'Restart the app to go on. Your account and your open orders are not affected.',
  'forceUpdate.pending.install': 'Restart now',
  'forceUpdate.error.title': 'The update could not be loaded',
  'forceUpdate.error.body':
    'This version of the app needs an important update. Check your connection and try again, or get the newest version from the store.',
  'forceUpdate.error.retry': 'Try again',
  'forceUpdate.error.store': 'Open the store',
  'forceUpdate.error.postpone': 'Go on without it for now',
  'suggestedUpdateNotification.title': 'An update is ready',
  'suggestedUpdateNotification.body': 'Tap to get the newest version of the app.',
  'updatesScreen.title': 'App updates',
  'updatesScreen.version': 'Version',
  'updatesScreen.build': 'Build',
  'updatesScreen.status': 'Update',
  'updatesScreen.status.idle': 'None found',
  'updatesScreen.status.checking': 'Looking…',
  'updatesScreen.status.available': 'Available',
  'updatesScreen.status.downloading': 'Downloading…',
  'updatesScreen.status.pending': 'Ready to install',
  'updatesScreen.status.error': 'Failed',
  'updatesScreen.status.restarting': 'Installing…',
  'updatesScreen.check': 'Check for updates',
  'updatesScreen.fetch': 'Download update',
  'updatesScreen.install': 'Restart and install',
  'updatesScreen.checkFailed': 'Check failed',
  'updatesScreen.downloadFailed': 'Download failed',
});
