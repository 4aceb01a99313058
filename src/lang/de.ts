export default {
  'LANGUAGE_DISCLAIMER.BODY.EN-XPIRATE':
    'Nur ein Teil der App spricht Piratisch. Rechtliche Texte bleiben auf Englisch, und nur sie gelten.',
  'LANGUAGE_DISCLAIMER.CTA': 'Verstanden',
  'LANGUAGE_DISCLAIMER.TITLE': 'Zu dieser Sprache',
  'PREFERENCES.ITEMS.LANGUAGE': 'Sprache',
  'PREFERENCES.ITEMS.NUMBER_FORMAT': 'Zahlenformat',
};
