/**
 * Maps message keys to French text: currency names by code, one word for each direction of a
 * trend, and the footer's notice about crypto services in Germany and their risk.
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
  'ASSETS.TREND.negative': 'Baisse',
  'ASSETS.TREND.positive': 'Hausse',
  'TARSEL_PERMANENT_FOOTER_BANNER.TEXT':
    'Les services de cryptomonnaies en Allemagne sont fournis par Tarsel. Les cryptoactifs sont volatils, et vous pouvez perdre tout ce que vous investissez.',
};
