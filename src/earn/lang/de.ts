/**
 * German texts of the Bitcoin vault's upsell sheet, by the keys that the other languages share.
 */
export default {
  'BTC_VAULT_UPSELL.BODY':
    'Der Bitcoin-Vault zahlt Erträge auf deine Einlage. Die Sätze schwanken, und Verluste sind möglich.',
  'BTC_VAULT_UPSELL.LEARN_MORE': 'So funktioniert es',
  'BTC_VAULT_UPSELL.TITLE': 'Erträge mit deinen Bitcoin',
};
