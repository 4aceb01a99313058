import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { t, useTranslation } = defineTexts({
  'CRASH.BODY': 'This screen could not be shown. Your account is not affected.',
  'CRASH.RETRY': 'Try again',
  'CRASH.TITLE': 'Something went wrong',
  'DEVICE_OUTDATED_ANDROID.BODY':
    'This version of Android is older than the app supports well. Update your device to keep everything working.',
  'DEVICE_OUTDATED_ANDROID.CONTINUE': 'Continue',
  'MAINTENANCE.BODY':
    'Vorlan is down for maintenance. The app opens again by itself as soon as we are done.',
  'MAINTENANCE.CHECK': 'Check again',
  'MAINTENANCE.TITLE': 'We’ll be right back',
  'NEW_RELEASE.BODY':
    'This page is of an earlier version, and lacks what you asked for. What you have entered here won’t be kept.',
  'NEW_RELEASE.LOAD': 'Load the new version',
  'NEW_RELEASE.TITLE': 'There is a new version',
});
