/**
 * French texts for the beta sheet and the socket log, keyed like the English ones. The sheet puts
 * a feature's config name into the key, so renaming a feature there means renaming its two entries
 * here.
 */
export default {
  'BETA_TESTING.BODY':
    'Essayez ce sur quoi nous travaillons. Vous pouvez le désactiver à tout moment.',
  'BETA_TESTING.FEATURE.agenticUIRedesignEnabled': 'Nouveau style',
  'BETA_TESTING.FEATURE.agenticUIRedesignEnabled.DESCRIPTION':
    'Des couleurs et des formes nouvelles',
  'BETA_TESTING.FEATURE.aiHomeChanges': 'Nouvel accueil',
  'BETA_TESTING.FEATURE.aiHomeChanges.DESCRIPTION': 'Un écran d’accueil qui suit vos intérêts',
  'BETA_TESTING.SAVE': 'Enregistrer',
  'BETA_TESTING.SOCKETS.CLEAR': 'Effacer',
  'BETA_TESTING.SOCKETS.EMPTY': 'Aucun message pour l’instant',
  'BETA_TESTING.SOCKETS.TITLE': 'Messages des sockets',
  'BETA_TESTING.TITLE': 'Fonctions bêta',
};
