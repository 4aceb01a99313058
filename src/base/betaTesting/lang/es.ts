/**
 * Spanish texts for the beta sheet and the socket log. The keys have to match the English ones
 * exactly, and a feature added to the config needs a name and a `.DESCRIPTION` here as well.
 */
export default {
  'BETA_TESTING.BODY': 'Prueba aquello en lo que trabajamos. Puedes desactivarlo cuando quieras.',
  'BETA_TESTING.FEATURE.agenticUIRedesignEnabled': 'Nuevo diseño',
  'BETA_TESTING.FEATURE.agenticUIRedesignEnabled.DESCRIPTION': 'Colores y formas renovados',
  'BETA_TESTING.FEATURE.aiHomeChanges': 'Nuevo Inicio',
  'BETA_TESTING.FEATURE.aiHomeChanges.DESCRIPTION':
    'Una pantalla de inicio que se adapta a tus intereses',
  'BETA_TESTING.SAVE': 'Guardar',
  'BETA_TESTING.SOCKETS.CLEAR': 'Vaciar',
  'BETA_TESTING.SOCKETS.EMPTY': 'Aún no hay mensajes',
  'BETA_TESTING.SOCKETS.TITLE': 'Mensajes de los sockets',
  'BETA_TESTING.TITLE': 'Funciones beta',
};
