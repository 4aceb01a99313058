export default {
  'LANGUAGE_DISCLAIMER.BODY.EN-XPIRATE':
    'Only part of the app speaks Pirate. Legal texts stay in plain English, and those are the ones that count.',
  'LANGUAGE_DISCLAIMER.CTA': 'Got it',
  'LANGUAGE_DISCLAIMER.TITLE': 'About this language',
  'PREFERENCES.ITEMS.LANGUAGE': 'Language',
  'PREFERENCES.ITEMS.NUMBER_FORMAT': 'Number format',
};
