import markets from '../markets/lang/en';
import portfolio from '../portfolio/lang/en';
import signIn from '../signIn/lang/en';

export default {
  ...markets,
  ...portfolio,
  ...signIn,
  'LANGUAGE_DISCLAIMER.BODY.EN-XPIRATE':
    'Only part of the app speaks Pirate. Legal texts stay in plain English, and those are the ones that count.',
  'LANGUAGE_DISCLAIMER.CTA': 'Got it',
  'LANGUAGE_DISCLAIMER.TITLE': 'About this language',
  'PREFERENCES.ITEMS.LANGUAGE': 'Language',
  'PREFERENCES.ITEMS.NUMBER_FORMAT': 'Number format',
  'START.OFFLINE.BODY': 'We keep trying, and carry on as soon as it answers.',
  'START.OFFLINE.TITLE': 'Vorlan can’t be reached',
  'START.SIGNED_IN': 'You are signed in.',
  'START.SIGNED_OUT': 'Sign in to see your portfolio.',
  'START.TITLE': 'Welcome to Vorlan',
};
