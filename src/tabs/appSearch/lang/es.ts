/**
 * Supplies the Spanish texts of the watchlist, addressing the user informally. Placeholders in
 * double braces keep their English names, and a position reads '2 de 5' once both numbers are
 * filled in.
 */
export default {
  'LAUNCHPAD.WATCHLIST.SEARCH_PLACEHOLDER': 'Busca activos para seguir',
  'SMART_LIST.WATCHLIST.SUBTITLE':
    'Marca con la estrella los activos que quieras ver en tu pantalla de inicio.',
  'WATCHLIST.ADDED': '{{asset}} está en tu lista de seguimiento.',
  'WATCHLIST.BUILD': 'Crea tu lista de seguimiento',
  'WATCHLIST.MOVE': 'Mover {{name}}',
  'WATCHLIST.MOVE_HINT': 'Arrástralo o usa las teclas de arriba y abajo',
  'WATCHLIST.POSITION': '{{position}} de {{total}}',
  'WATCHLIST.REMOVE': 'Quitar {{name}}',
  'WATCHLIST.REORDER': 'Reordenar',
  'WATCHLIST.REORDER_HINT': 'Mantén pulsado y arrastra un activo para moverlo.',
};
