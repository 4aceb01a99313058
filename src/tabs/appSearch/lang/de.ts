/**
 * Supplies the German texts of the watchlist. Placeholders in double braces are filled by name and
 * must keep their spelling, though their place may change: 'WATCHLIST.MOVE' starts with {{name}},
 * as German puts the verb last.
 */
export default {
  'LAUNCHPAD.WATCHLIST.SEARCH_PLACEHOLDER': 'Suche Assets, denen du folgen willst',
  'SMART_LIST.WATCHLIST.SUBTITLE':
    'Markiere die Assets mit dem Stern, die du auf deiner Startseite sehen willst.',
  'WATCHLIST.ADDED': '{{asset}} ist auf deiner Watchlist.',
  'WATCHLIST.BUILD': 'Lege deine Watchlist an',
  'WATCHLIST.MOVE': '{{name}} verschieben',
  'WATCHLIST.MOVE_HINT': 'Ziehe es oder nutze die Pfeiltasten nach oben und unten',
  'WATCHLIST.POSITION': '{{position}} von {{total}}',
  'WATCHLIST.REMOVE': '{{name}} entfernen',
  'WATCHLIST.REORDER': 'Neu ordnen',
  'WATCHLIST.REORDER_HINT': 'Halte ein Asset gedrückt und ziehe es, um es zu verschieben.',
};
