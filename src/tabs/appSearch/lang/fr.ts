/**
 * Supplies the French texts of the watchlist, addressing the user as 'vous'. Apostrophes are
 * curved, so they don't end the single-quoted strings, and placeholders in double braces must keep
 * their English names.
 */
export default {
  'LAUNCHPAD.WATCHLIST.SEARCH_PLACEHOLDER': 'Rechercher des actifs à suivre',
  'SMART_LIST.WATCHLIST.SUBTITLE':
    'Marquez d’une étoile les actifs que vous voulez voir sur votre écran d’accueil.',
  'WATCHLIST.ADDED': '{{asset}} est dans votre liste de suivi.',
  'WATCHLIST.BUILD': 'Créez votre liste de suivi',
  'WATCHLIST.MOVE': 'Déplacer {{name}}',
  'WATCHLIST.MOVE_HINT': 'Faites-le glisser, ou utilisez les touches haut et bas',
  'WATCHLIST.POSITION': '{{position}} sur {{total}}',
  'WATCHLIST.REMOVE': 'Retirer {{name}}',
  'WATCHLIST.REORDER': 'Réorganiser',
  'WATCHLIST.REORDER_HINT': 'Maintenez un actif et faites-le glisser pour le déplacer.',
};
