/**
 * German texts for two of the keys in texts.ts.
 */
export default {
  'forceUpdate.error.retry': 'Erneut versuchen',
  'updatesScreen.title': 'App-Updates',
};
