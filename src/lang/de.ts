import markets from '../markets/lang/de';
import portfolio from '../portfolio/lang/de';
import signIn from '../signIn/lang/de';

export default {
  ...markets,
  ...portfolio,
  ...signIn,
  'LANGUAGE_DISCLAIMER.BODY.EN-XPIRATE':
    'Nur ein Teil der App spricht Piratisch. Rechtliche Texte bleiben auf Englisch, und nur sie gelten.',
  'LANGUAGE_DISCLAIMER.CTA': 'Verstanden',
  'LANGUAGE_DISCLAIMER.TITLE': 'Zu dieser Sprache',
  'PREFERENCES.ITEMS.LANGUAGE': 'Sprache',
  'PREFERENCES.ITEMS.NUMBER_FORMAT': 'Zahlenformat',
  'START.OFFLINE.BODY': 'Wir versuchen es weiter und machen weiter, sobald eine Antwort kommt.',
  'START.OFFLINE.TITLE': 'Vorlan ist nicht erreichbar',
  'START.SIGNED_IN': 'Sie sind angemeldet.',
  'START.SIGNED_OUT': 'Melden Sie sich an, um Ihr Portfolio zu sehen.',
  'START.TITLE': 'Willkommen bei Vorlan',
};
