/*
 * Holds the English texts of the verification flow and hands out the hook that reads them by key.
 * The screens use it for their labels, and the wrapper around the package's check uses it for its
 * toasts. The German texts repeat these keys, so renaming one means changing it there and at its
 * use as well.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The passkey and manual review labels are filed under VERIFICATION_FAILURE but also appear on the
 * start screen, so their wording has to suit both. The device tests look up some of these texts
 * literally, such as 'Verify with your ID'.
 */
export const { useTranslation } = defineTexts({
  'VERIFY_DEVICE.A11Y_LABELS.CLOSE_BUTTON': 'Close',
  'VERIFY_DEVICE.INVALID_PASSKEY_ERROR_NOTIFICATION.TEXT':
    'Try it again, or choose another way to verify this device.',
  'VERIFY_DEVICE.INVALID_PASSKEY_ERROR_NOTIFICATION.TITLE': 'Your passkey wasn’t confirmed',
  'VERIFY_DEVICE.PERSONA_SOMETHING_WENT_WRONG_NOTIFICATION.TEXT':
    'Check your connection, then try again.',
  'VERIFY_DEVICE.PERSONA_SOMETHING_WENT_WRONG_NOTIFICATION.TITLE': 'The identity check didn’t run',
  'VERIFY_DEVICE.START.BODY':
    'This needs a device that we know is yours. You only have to verify it once.',
  'VERIFY_DEVICE.START.IDENTITY_BUTTON_TEXT': 'Verify with your ID',
  'VERIFY_DEVICE.START.TITLE': 'Verify this device',
  'VERIFY_DEVICE.START.WHICH_PASSKEYS': 'Which passkeys can I use?',
  'VERIFY_DEVICE.USE_VERIFY_DEVICE.DEVICE_VERIFIED_SUCCESSFULLY_TOAST.TEXT':
    'This device is verified',
  'VERIFY_DEVICE.USE_VERIFY_DEVICE.MANUAL_VERIFICATION_STARTED_TOAST.TEXT':
    'Your review is requested',
  'VERIFY_DEVICE.VERIFICATION_FAILURE.BODY':
    'Find good light, and use an ID that is valid and in your name.',
  'VERIFY_DEVICE.VERIFICATION_FAILURE.MANUAL_VERIFICATION_BUTTON_TEXT': 'Ask for a manual review',
  'VERIFY_DEVICE.VERIFICATION_FAILURE.OR_TEXT': 'or',
  'VERIFY_DEVICE.VERIFICATION_FAILURE.PASSKEY_BUTTON_TEXT': 'Use a passkey',
  'VERIFY_DEVICE.VERIFICATION_FAILURE.TITLE': 'We couldn’t confirm it’s you',
  'VERIFY_DEVICE.VERIFICATION_FAILURE.TRY_AGAIN_BUTTON_TEXT': 'Try again',
  'VERIFY_DEVICE.VERIFIED_PASSKEYS_BOTTOM_SHEET.BODY':
    'A passkey can vouch for this device if you added it on a device that was already verified.',
  'VERIFY_DEVICE.VERIFIED_PASSKEYS_BOTTOM_SHEET.TITLE': 'Verified passkeys',
  'VERIFY_DEVICE.VERIFY_DEVICE_VALIDATION.BODY':
    'This usually takes a few seconds. If you leave, we’ll e-mail you the result.',
  'VERIFY_DEVICE.VERIFY_DEVICE_VALIDATION.TITLE': 'Checking your identity',
});
