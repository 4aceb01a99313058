/**
 * French texts for the feedback title and the notes of version 3.0.0. Only the values are
 * translated: the keys are put together in `UpdateContent` and must stay as they are, like the
 * {{version}} placeholder.
 */
export default {
  'FEEDBACK.TITLE': 'Donner votre avis',
  'UPDATE_NOTES.3_0_0.EXPLORE.BODY':
    'Cryptos, actions et actualités au même endroit, avec une recherche commune.',
  'UPDATE_NOTES.3_0_0.EXPLORE.TITLE': 'Plus à explorer',
  'UPDATE_NOTES.3_0_0.PORTFOLIO.BODY':
    'Voyez l’évolution de tout ce que vous possédez, au jour de votre choix.',
  'UPDATE_NOTES.3_0_0.PORTFOLIO.TITLE': 'Un portefeuille plus clair',
  'UPDATE_NOTES.3_0_0.SECURITY.BODY':
    'Connectez-vous avec une clé d’accès : rien à retenir ni à saisir.',
  'UPDATE_NOTES.3_0_0.SECURITY.TITLE': 'Plus sûr, et plus rapide',
  'UPDATE_NOTES.TITLE': 'Nouveautés de la version {{version}}',
};
