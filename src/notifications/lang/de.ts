/**
 * German for the retry and error subtitle; the error title has no entry.
 */
export default {
  'NOTIFICATIONS.RETRY': 'Erneut versuchen',
  'NOTIFICATIONS.ERROR.SUBTITLE': 'Prüfe deine Verbindung und versuche es noch einmal.',
};
