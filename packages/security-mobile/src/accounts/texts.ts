/*
 * Holds the wording of the account list and its removal sheets, and gives them the hook that reads
 * it.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The removal sheets build some keys from a topic: REMOVE_ONE gives
 * SWITCH_ACCOUNTS.REMOVE_ONE.TITLE, so a search for the whole key finds no use of it.
 * REMOVE_CURRENT has just a body, because its other texts come from REMOVE_ONE.
 */
export const { useTranslation } = defineTexts({
  'SWITCH_ACCOUNTS.ADD': 'Add an account',
  'SWITCH_ACCOUNTS.CANCEL_BTN': 'Cancel',
  'SWITCH_ACCOUNTS.FAILURE_BODY': 'Nothing was changed. Please try again.',
  'SWITCH_ACCOUNTS.FAILURE_TITLE': 'We couldn’t remove that',
  'SWITCH_ACCOUNTS.LOGGED_OUT': 'Signed out',
  'SWITCH_ACCOUNTS.NOTICE':
    'Switching signs you out of this account, and asks you to sign in to the other.',
  'SWITCH_ACCOUNTS.REMOVE_ALL.BODY':
    'You’ll be signed out, and this device will forget every account. The accounts stay open.',
  'SWITCH_ACCOUNTS.REMOVE_ALL.SUCCESS': 'All accounts removed',
  'SWITCH_ACCOUNTS.REMOVE_ALL.TITLE': 'Remove all accounts?',
  'SWITCH_ACCOUNTS.REMOVE_ALL_BUTTON': 'Remove all accounts',
  'SWITCH_ACCOUNTS.REMOVE_BTN': 'Remove',
  'SWITCH_ACCOUNTS.REMOVE_CURRENT.BODY':
    'You’ll be signed out, and this device will forget the account. The account stays open.',
  'SWITCH_ACCOUNTS.REMOVE_LABEL': 'Remove {{name}}',
  'SWITCH_ACCOUNTS.REMOVE_ONE.BODY': 'This device will forget it. The account stays open.',
  'SWITCH_ACCOUNTS.REMOVE_ONE.SUCCESS': 'Account removed',
  'SWITCH_ACCOUNTS.REMOVE_ONE.TITLE': 'Remove this account?',
  'SWITCH_ACCOUNTS.TITLE': 'Switch account',
});
