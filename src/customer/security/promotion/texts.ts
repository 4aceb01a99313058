/*
 * Supplies the wording for the passkey promotion, the choice of a second factor and the closing
 * success screen. The views pass these texts as props to components of the shared security
 * package, which therefore need no keys of their own. The wording of the method settings is joined
 * in, so both features share one source for it.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { methodTexts } from '../settings/methods/texts';

/**
 * methodTexts covers keys that the promotion views use but that are absent from the list here,
 * such as PASSKEYS.ADD_PASSKEY.ERROR_TOAST_TITLE. Removing it would leave the error toasts of both
 * passkey flows without their texts, and a key renamed there has to be renamed in the views here
 * too.
 */
export const { useTranslation } = defineTexts(
  {
    'PASSKEY_PROMOTION.ADD_PASSKEY.SUCCESS_BUTTON_TEXT': 'Passkey added',
    'PASSKEY_PROMOTION.ADD_PASSKEY_BUTTON': 'Add a passkey',
    'PASSKEY_PROMOTION.AUTHENTICATOR_APP_HEADING': 'Sign in without typing codes',
    'PASSKEY_PROMOTION.DESCRIPTION':
      'Your face, fingerprint or screen lock proves it’s you. Nothing is typed, so nothing can be phished.',
    'PASSKEY_PROMOTION.FASTER_SIGN_IN': 'It’s faster than a password, too.',
    'PASSKEY_PROMOTION.JUST_A_FEW_SECONDS': 'It takes just a few seconds.',
    'PASSKEY_PROMOTION.LEARN_MORE': 'Learn about passkeys',
    'PASSKEY_PROMOTION.LEGACY_METHOD_HEADING': 'Move up to a passkey',
    'PASSKEY_PROMOTION.NO_2FA_HEADING': 'Protect your account with a passkey',
    'PASSKEY_PROMOTION.SKIP_BUTTON': 'Not now',
    'PASSKEY_PROMOTION.SKIP_DEVICE_APPROVAL':
      'With a passkey, a new device needs no approval by e-mail.',
    'PASSKEY_PROMOTION.SKIP_DEVICE_APPROVAL_TITLE': 'Skip the e-mail next time',
    'PASSKEY_PROMOTION.TITLE': 'Passkeys',
    'TFA_PROMOTION.AUTHENTICATOR_APP.DESCRIPTION': 'A 6-digit code that changes every 30 seconds.',
    'TFA_PROMOTION.AUTHENTICATOR_APP.TITLE': 'Authenticator app',
    'TFA_PROMOTION.CONTINUE': 'Continue',
    'TFA_PROMOTION.LEGACY_TEXT':
      'It takes the place of your second password, which can be stolen like any other.',
    'TFA_PROMOTION.PASSKEY.BADGE': 'Recommended',
    'TFA_PROMOTION.PASSKEY.DESCRIPTION': 'Your face, fingerprint or screen lock.',
    'TFA_PROMOTION.PASSKEY.TITLE': 'Passkey',
    'TFA_PROMOTION.SKIP': 'Not now',
    'TFA_PROMOTION.TEXT': 'With one, a stolen password is not enough to get into your account.',
    'TFA_PROMOTION.TITLE': 'Add a second factor',
    'TFA_PROMOTION_SUCCESS.CLOSE_BUTTON_TEXT': 'Done',
    'TFA_PROMOTION_SUCCESS.DESCRIPTION':
      'We’ll ask for your second factor when you sign in, and before changes to your security.',
    'TFA_PROMOTION_SUCCESS.TITLE': 'Your account is safer now',
  },
  methodTexts,
);
