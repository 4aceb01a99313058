/*
 * Holds the English texts of the device screen and its two panels, and exports the translation
 * hook bound to them. SIGN_OUT_EVERYWHERE.CONFIRM labels both the action that opens the panel and
 * the button that confirms.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Names in double braces must match the values given to t: 'Remove {{name}}' with the name Phone
 * reads "Remove Phone". RemoveDevicePanel picks TEXT_CURRENT by its full key, when the id is that
 * of the current device.
 */
export const { useTranslation } = defineTexts({
  'APPROVED_DEVICES.CURRENT': 'You’re using it now',
  'APPROVED_DEVICES.LAST_LOGIN': 'Last sign-in: {{date}}',
  'APPROVED_DEVICES.REMOVE': 'Remove {{name}}',
  'APPROVED_DEVICES.TEXT':
    'You’ve approved these for your account. Remove any that you don’t know or no longer use.',
  'APPROVED_DEVICES.TITLE': 'Approved devices',
  'APPROVED_DEVICES.UNNAMED': 'Unnamed device',
  'REMOVE_DEVICE.ERROR_TOAST_TEXT': 'Check your connection, then try again.',
  'REMOVE_DEVICE.ERROR_TOAST_TITLE': 'We couldn’t remove the device',
  'REMOVE_DEVICE.REMOVE_BUTTON_TEXT': 'Remove',
  'REMOVE_DEVICE.SUCCESS_TOAST_TITLE': 'Device removed',
  'REMOVE_DEVICE.TEXT':
    '“{{name}}” is signed out, and has to be approved again before its next sign-in.',
  'REMOVE_DEVICE.TEXT_CURRENT':
    'You’re using “{{name}}” right now. Removing it signs you out, and it has to be approved again before your next sign-in.',
  'REMOVE_DEVICE.TITLE': 'Remove device?',
  'SIGN_OUT_EVERYWHERE.CONFIRM': 'Sign out everywhere',
  'SIGN_OUT_EVERYWHERE.FAILED_TEXT':
    'We got no confirmation. Check your connection, then try again.',
  'SIGN_OUT_EVERYWHERE.FAILED_TITLE': 'You may still be signed in elsewhere',
  'SIGN_OUT_EVERYWHERE.TEXT':
    'This ends your session on every device and browser, and on this one too. Your devices stay approved.',
  'SIGN_OUT_EVERYWHERE.TITLE': 'Sign out everywhere?',
});
