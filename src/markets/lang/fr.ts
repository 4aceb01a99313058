/**
 * Gives the French texts for the `ASSETS.NAME` keys that `assetNameForAsset` builds from its
 * `TRANSLATED_FIAT` codes.
 */
export default {
  'ASSETS.NAME.AUD': 'Dollar australien',
  'ASSETS.NAME.BRL': 'Réal brésilien',
  'ASSETS.NAME.CAD': 'Dollar canadien',
  'ASSETS.NAME.CHF': 'Franc suisse',
  'ASSETS.NAME.EUR': 'Euro',
  'ASSETS.NAME.GBP': 'Livre sterling',
  'ASSETS.NAME.JPY': 'Yen japonais',
  'ASSETS.NAME.PLN': 'Zloty polonais',
  'ASSETS.NAME.USD': 'Dollar américain',
};
