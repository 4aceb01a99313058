/*
 * Holds the English texts of the method lists and of the two steps that add an authenticator app.
 * Some keys are put together at run time: useListTexts joins a prefix with endings such as TITLE
 * and SECTION_TITLE, and KeyStep joins the name of a step with TITLE and TEXT. A search for the
 * full key, such as PASSKEYS.SECTION_TITLE, therefore misses its use, so look for the parts as
 * well before renaming or dropping one.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Keys that end in _funds or _trade are variants chosen by the context given to t:
 * AUTHENTICATOR_APP.TITLE with 'trade' gives "Trading code", and without a context "Authenticator
 * app". Only TITLE and TEXT of the authenticator have them, so its buttons, link and section title
 * must read well for each slot. The ending has to equal the slot's value, so a new slot needs its
 * own two keys or falls back to the plain ones. Prefixes with MENU_BUTTONS need both EDIT and
 * REMOVE. STATIC_PASSWORD has neither, and useListTexts leaves it out by name.
 */
export const methodTexts = defineTexts({
  'ADD_AUTHENTICATOR_APP_ENTER_CODE.CODE_LABEL': 'Code',
  'ADD_AUTHENTICATOR_APP_ENTER_CODE.ENTER_BUTTON_TEXT': 'Add authenticator',
  'ADD_AUTHENTICATOR_APP_ENTER_CODE.HEADING': 'Enter the code',
  'ADD_AUTHENTICATOR_APP_ENTER_CODE.INVALID_CODE_ERROR':
    'That code isn’t right. Check that it’s from the entry you just added.',
  'ADD_AUTHENTICATOR_APP_ENTER_CODE.PASTE_BUTTON_TEXT': 'Paste',
  'ADD_AUTHENTICATOR_APP_ENTER_CODE.SUCCESS_TOAST_TEXT': 'We’ll ask for its codes from now on.',
  'ADD_AUTHENTICATOR_APP_ENTER_CODE.SUCCESS_TOAST_TITLE': 'Authenticator app added',
  'ADD_AUTHENTICATOR_APP_ENTER_CODE.TEXT':
    'Type the 6 digits that your authenticator app now shows for Vorlan.',
  'ADD_AUTHENTICATOR_APP_QR_CODE.CONTINUE_BUTTON_TEXT': 'Continue',
  'ADD_AUTHENTICATOR_APP_QR_CODE.COPY_CODE_BUTTON_SUCCESS_TEXT': 'Copied',
  'ADD_AUTHENTICATOR_APP_QR_CODE.COPY_CODE_BUTTON_TEXT': 'Copy key',
  'ADD_AUTHENTICATOR_APP_QR_CODE.ERROR_TOAST_TEXT': 'Check your connection, then try again.',
  'ADD_AUTHENTICATOR_APP_QR_CODE.ERROR_TOAST_TITLE': 'We couldn’t make a key',
  'ADD_AUTHENTICATOR_APP_QR_CODE.OPEN_AUTHENTICATOR_APP_BUTTON_TEXT': 'Open authenticator app',
  'ADD_AUTHENTICATOR_APP_QR_CODE.STEPS.COPY_CODE.TEXT':
    'Show it to nobody: it makes all your codes.',
  'ADD_AUTHENTICATOR_APP_QR_CODE.STEPS.COPY_CODE.TITLE': 'Scan the code, or copy the key',
  'ADD_AUTHENTICATOR_APP_QR_CODE.STEPS.ENTER_CODE.LINK_TEXT': 'Get help',
  'ADD_AUTHENTICATOR_APP_QR_CODE.STEPS.ENTER_CODE.TEXT': 'Nothing changes until you do.',
  'ADD_AUTHENTICATOR_APP_QR_CODE.STEPS.ENTER_CODE.TITLE': 'Enter the app’s first code',
  'ADD_AUTHENTICATOR_APP_QR_CODE.STEPS.GET_APP.TEXT': 'Any app for time-based codes will do.',
  'ADD_AUTHENTICATOR_APP_QR_CODE.STEPS.GET_APP.TITLE': 'Get an authenticator app',
  'AUTHENTICATOR_APP.ADD_AUTHENTICATOR_APP_BUTTON_TEXT': 'Add authenticator app',
  'AUTHENTICATOR_APP.AUTHENTICATOR_APP_ITEM_TITLE': 'Authenticator app',
  'AUTHENTICATOR_APP.LEARN_MORE_LINK': 'Learn about authenticator apps',
  'AUTHENTICATOR_APP.MENU_BUTTONS.EDIT': 'Edit description',
  'AUTHENTICATOR_APP.MENU_BUTTONS.REMOVE': 'Remove',
  'AUTHENTICATOR_APP.REPLACE_AUTHENTICATOR_APP_BUTTON_TEXT': 'Replace authenticator app',
  'AUTHENTICATOR_APP.SECTION_TITLE': 'Your authenticator',
  'AUTHENTICATOR_APP.TEXT':
    'An app on your phone shows a new 6-digit code every 30 seconds. We ask for it when you sign in, and before changes to your security.',
  'AUTHENTICATOR_APP.TEXT_funds':
    'A code from an authenticator app, asked for when you withdraw, or deposit from a linked account. It stops someone who has got into your session.',
  'AUTHENTICATOR_APP.TEXT_trade':
    'A code from an authenticator app, asked for when you buy, sell or convert at once. Recurring, price-target and pre-orders don’t ask for it, nor do futures, on-chain tokens and prop accounts.',
  'AUTHENTICATOR_APP.TITLE': 'Authenticator app',
  'AUTHENTICATOR_APP.TITLE_funds': 'Funding code',
  'AUTHENTICATOR_APP.TITLE_trade': 'Trading code',
  'PASSKEYS.ADD_PASSKEY.ERROR_TOAST_TEXT': 'Check your connection, then try again.',
  'PASSKEYS.ADD_PASSKEY.ERROR_TOAST_TITLE': 'No passkey was added',
  'PASSKEYS.ADD_PASSKEY.SUCCESS_TOAST_TITLE': 'Passkey added',
  'PASSKEYS.ADD_PASSKEY_BUTTON_TEXT': 'Add a passkey',
  'PASSKEYS.LEARN_MORE_LINK': 'Learn about passkeys',
  'PASSKEYS.MENU_BUTTONS.EDIT': 'Edit description',
  'PASSKEYS.MENU_BUTTONS.REMOVE': 'Remove',
  'PASSKEYS.PASSKEY_ITEM_TITLE': 'Passkey',
  'PASSKEYS.SECTION_TITLE': 'Your passkeys',
  'PASSKEYS.TEXT':
    'Sign in and confirm changes with your face, fingerprint or screen lock. There is nothing to type, so nothing can be phished.',
  'PASSKEYS.TITLE': 'Passkeys',
  'STATIC_PASSWORD.LEARN_MORE_LINK': 'Learn about second passwords',
  'STATIC_PASSWORD.SECTION_TITLE': 'Your second password',
  'STATIC_PASSWORD.STATIC_PASSWORD_ITEM_TITLE': 'Second password',
  'STATIC_PASSWORD.TEXT': 'A fixed password that we ask for after your first.',
  'STATIC_PASSWORD.TITLE': 'Second password',
  'STATIC_PASSWORD.WARNING_NOTIFICATION_TEXT':
    'It never changes, so it can be stolen like any password. Add a passkey or an authenticator app, then remove it.',
  'YUBIKEY.LEARN_MORE_LINK': 'Learn about security keys',
  'YUBIKEY.MENU_BUTTONS.EDIT': 'Edit description',
  'YUBIKEY.MENU_BUTTONS.REMOVE': 'Remove',
  'YUBIKEY.SECTION_TITLE': 'Your security keys',
  'YUBIKEY.TEXT': 'A key that you tap or plug in, and that types a one-time password.',
  'YUBIKEY.TITLE': 'Security key',
  'YUBIKEY.WARNING_NOTIFICATION_TEXT':
    'Your key keeps working, but can’t be added again once it’s removed. A new key can be added as a passkey.',
  'YUBIKEY.YUBIKEY_ITEM_TITLE': 'Security key',
});

/**
 * The views in this folder need the hook alone. The whole object is exported beside it for callers
 * that want more of what defineTexts returns.
 */
export const { useTranslation } = methodTexts;
