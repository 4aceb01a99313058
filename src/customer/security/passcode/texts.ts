/*
 * Texts for creating and entering a passcode and for the device lock screen. The count picks
 * between the two WRONG forms: 4 gives "You have 4 tries left", 1 gives the _one form. The tests
 * find elements by these words, so rewording can break them.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'PASSCODE.CREATE.MISMATCH': 'The two passcodes differ. Choose one again.',
  'PASSCODE.CREATE.REPEAT_TITLE': 'Repeat your passcode',
  'PASSCODE.CREATE.TEXT':
    'This phone has no screen lock, so we’ll ask for a passcode when the app starts.',
  'PASSCODE.CREATE.TITLE': 'Create a passcode',
  'PASSCODE.ENTER.TEXT': 'Forgot it? Sign out, then sign in again to choose a new one.',
  'PASSCODE.ENTER.TITLE': 'Enter your passcode',
  'PASSCODE.ENTER.WRONG_one': 'That isn’t your passcode. One more try, then we sign you out.',
  'PASSCODE.ENTER.WRONG_other': 'That isn’t your passcode. You have {{count}} tries left.',
  'PASSCODE.SIGN_OUT': 'Sign out',
  'OWNER_LOCK.TEXT': 'Confirm that it’s you to open your account on this phone.',
  'OWNER_LOCK.TITLE': 'Vorlan is locked',
  'OWNER_LOCK.UNLOCK': 'Unlock',
});
