/**
 * Spanish texts of the Bitcoin vault's upsell sheet, by the keys that the other languages share.
 */
export default {
  'BTC_VAULT_UPSELL.BODY':
    'La bóveda de bitcoin paga recompensas por lo que depositas. Las tasas varían y puedes sufrir pérdidas.',
  'BTC_VAULT_UPSELL.LEARN_MORE': 'Ver cómo funciona',
  'BTC_VAULT_UPSELL.TITLE': 'Gana con tu bitcoin',
};
