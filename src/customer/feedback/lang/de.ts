/**
 * German texts for the feedback title and the notes of version 3.0.0, under the same keys as the
 * English ones. The {{version}} placeholder is filled in at run time and must survive translation.
 */
export default {
  'FEEDBACK.TITLE': 'Feedback geben',
  'UPDATE_NOTES.3_0_0.EXPLORE.BODY':
    'Coins, Aktien und Nachrichten an einem Ort, mit einer Suche für alles.',
  'UPDATE_NOTES.3_0_0.EXPLORE.TITLE': 'Mehr zu entdecken',
  'UPDATE_NOTES.3_0_0.PORTFOLIO.BODY':
    'Die Entwicklung all deiner Werte, für jeden Tag, den du wählst.',
  'UPDATE_NOTES.3_0_0.PORTFOLIO.TITLE': 'Ein klareres Portfolio',
  'UPDATE_NOTES.3_0_0.SECURITY.BODY':
    'Melde dich mit einem Passkey an: nichts zu merken, nichts zu tippen.',
  'UPDATE_NOTES.3_0_0.SECURITY.TITLE': 'Sicherer und schneller',
  'UPDATE_NOTES.TITLE': 'Neu in Version {{version}}',
};
