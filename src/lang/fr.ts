import markets from '../markets/lang/fr';
import portfolio from '../portfolio/lang/fr';
import signIn from '../signIn/lang/fr';

export default {
  ...markets,
  ...portfolio,
  ...signIn,
  'LANGUAGE_DISCLAIMER.BODY.EN-XPIRATE':
    'Seule une partie de l’application parle pirate. Les textes juridiques restent en anglais et font foi.',
  'LANGUAGE_DISCLAIMER.CTA': 'Compris',
  'LANGUAGE_DISCLAIMER.TITLE': 'À propos de cette langue',
  'PREFERENCES.ITEMS.LANGUAGE': 'Langue',
  'PREFERENCES.ITEMS.NUMBER_FORMAT': 'Format des nombres',
  'START.OFFLINE.BODY': 'Nous réessayons et reprendrons dès qu’il répondra.',
  'START.OFFLINE.TITLE': 'Vorlan est injoignable',
  'START.SIGNED_IN': 'Vous êtes connecté.',
  'START.SIGNED_OUT': 'Connectez-vous pour voir votre portefeuille.',
  'START.TITLE': 'Bienvenue chez Vorlan',
};
