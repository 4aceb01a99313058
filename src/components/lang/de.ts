/**
 * German wordings for part of the keys in `componentTexts`, which holds the English ones. A key
 * has to be spelled the same in both to name the same text. The customer is addressed as "du"
 * throughout.
 */
export default {
  'ACCESSIBILITY.NAVBAR.AVATAR_UNREAD_LABEL': 'Konto, ungelesene Nachrichten vom Support',
  'ACCESSIBILITY.NAVBAR.BELL_HINT': 'Öffnet deine Mitteilungen',
  'ACCESSIBILITY.NAVBAR.BELL_LABEL': 'Mitteilungen',
  'BOTTOM_NAVIGATION.BALANCES': 'Portfolio',
  'BOTTOM_NAVIGATION.EARN': 'Verdienen',
  'BOTTOM_NAVIGATION.EXPLORE': 'Entdecken',
  'BOTTOM_NAVIGATION.HOME': 'Start',
  'ORVAX.ASK': 'Orvax fragen',
  'ORVAX.SEND': 'Senden',
  'REGULATORY.GB.RISK_WARNING':
    'Investiere nur, wenn du bereit bist, dein gesamtes investiertes Geld zu verlieren. Dies ist eine Anlage mit hohem Risiko, und du solltest keinen Schutz erwarten, wenn etwas schiefgeht.',
  'TAB_BAR.BUY': 'Kaufen',
  'TAB_BAR.SELL': 'Verkaufen',
};
