/**
 * French wordings for part of the keys in `componentTexts`, the same ones as in the German and
 * Spanish lists. The customer is addressed as "vous", and apostrophes are typographic, so they
 * don't end the quoted strings.
 */
export default {
  'ACCESSIBILITY.NAVBAR.AVATAR_UNREAD_LABEL': 'Compte, messages de l’assistance non lus',
  'ACCESSIBILITY.NAVBAR.BELL_HINT': 'Ouvre vos notifications',
  'ACCESSIBILITY.NAVBAR.BELL_LABEL': 'Notifications',
  'BOTTOM_NAVIGATION.BALANCES': 'Portefeuille',
  'BOTTOM_NAVIGATION.EARN': 'Gagner',
  'BOTTOM_NAVIGATION.EXPLORE': 'Explorer',
  'BOTTOM_NAVIGATION.HOME': 'Accueil',
  'ORVAX.ASK': 'Demander à Orvax',
  'ORVAX.SEND': 'Envoyer',
  'REGULATORY.GB.RISK_WARNING':
    'N’investissez que si vous acceptez de perdre tout l’argent investi. Il s’agit d’un placement à haut risque et vous ne devez attendre aucune protection en cas de problème.',
  'TAB_BAR.BUY': 'Acheter',
  'TAB_BAR.SELL': 'Vendre',
};
