/**
 * French texts for two of the keys in texts.ts.
 */
export default {
  'forceUpdate.error.retry': 'Réessayer',
  'updatesScreen.title': 'Mises à jour de l’app',
};
