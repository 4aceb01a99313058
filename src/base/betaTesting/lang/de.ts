/**
 * German texts for the beta sheet and the socket log, under the same keys as the English ones in
 * the two `texts.ts` files. The feature keys contain the config's feature names, from which the
 * sheet builds them.
 */
export default {
  'BETA_TESTING.BODY':
    'Probiere aus, woran wir arbeiten. Du kannst es jederzeit wieder ausschalten.',
  'BETA_TESTING.FEATURE.agenticUIRedesignEnabled': 'Neues Design',
  'BETA_TESTING.FEATURE.agenticUIRedesignEnabled.DESCRIPTION': 'Frische Farben und Formen',
  'BETA_TESTING.FEATURE.aiHomeChanges': 'Neue Startseite',
  'BETA_TESTING.FEATURE.aiHomeChanges.DESCRIPTION': 'Eine Startseite, die deinen Interessen folgt',
  'BETA_TESTING.SAVE': 'Speichern',
  'BETA_TESTING.SOCKETS.CLEAR': 'Leeren',
  'BETA_TESTING.SOCKETS.EMPTY': 'Noch keine Nachrichten',
  'BETA_TESTING.SOCKETS.TITLE': 'Socket-Nachrichten',
  'BETA_TESTING.TITLE': 'Beta-Funktionen',
};
