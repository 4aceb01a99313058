/**
 * French texts of the Bitcoin vault's upsell sheet, by the keys that the other languages share.
 */
export default {
  'BTC_VAULT_UPSELL.BODY':
    'Le coffre bitcoin rémunère ce que vous y placez. Les taux varient et des pertes sont possibles.',
  'BTC_VAULT_UPSELL.LEARN_MORE': 'Voir comment ça marche',
  'BTC_VAULT_UPSELL.TITLE': 'Faites fructifier vos bitcoins',
};
