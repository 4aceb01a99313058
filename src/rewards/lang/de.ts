/**
 * Holds the German reward texts by key, mostly about the deposit match. The names in double
 * braces, promotion and time, are placeholders for values, so they must stay as they are when the
 * wording around them changes.
 */
export default {
  'DEPOSIT_MATCH.WITHDRAWAL.TITLE': 'Deine Prämie ist in Gefahr',
  'NEXT_BEST_ACTION.ITEM.CUSTOM_ORDERS.TITLE': 'Zielkurs festlegen',
  'DEPOSIT_MATCH.CLAWBACK.BODY':
    'Deine Nettoeinzahlungen haben während der Haltefrist für „{{promotion}}“ nicht mehr ausgereicht.',
  'DEPOSIT_MATCH.CLAWBACK.TITLE': 'Deine Prämie wurde zurückgebucht',
  'DEPOSIT_MATCH.GRACE_PERIOD.ADD_MONEY': 'Geld einzahlen',
  'DEPOSIT_MATCH.GRACE_PERIOD.BODY':
    'Deine Nettoeinzahlungen reichen für „{{promotion}}“ nicht mehr aus. Zahle das Geld bis {{time}} wieder ein, um deine Prämie zu behalten.',
  'DEPOSIT_MATCH.GRACE_PERIOD.TITLE': 'Deine Prämie ist in Gefahr',
  'DEPOSIT_MATCH.NAME': 'Einzahlungsbonus',
};
