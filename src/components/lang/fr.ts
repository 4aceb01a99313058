export default {
  'ACCESSIBILITY.NAVBAR.AVATAR_UNREAD_LABEL': 'Compte, messages de l’assistance non lus',
  'ACCESSIBILITY.NAVBAR.BELL_HINT': 'Ouvre vos notifications',
  'ACCESSIBILITY.NAVBAR.BELL_LABEL': 'Notifications',
  'ORVAX.ASK': 'Demander à Orvax',
  'ORVAX.SEND': 'Envoyer',
  'REGULATORY.GB.RISK_WARNING':
    'N’investissez que si vous acceptez de perdre tout l’argent investi. Il s’agit d’un placement à haut risque et vous ne devez attendre aucune protection en cas de problème.',
  'TAB_BAR.BUY': 'Acheter',
  'TAB_BAR.EARN': 'Gagner',
  'TAB_BAR.EXPLORE': 'Explorer',
  'TAB_BAR.HOME': 'Accueil',
  'TAB_BAR.PORTFOLIO': 'Portefeuille',
  'TAB_BAR.SELL': 'Vendre',
};
