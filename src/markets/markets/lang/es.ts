/**
 * Maps message keys to Spanish text: currency names by code, one word for each direction of a
 * trend, and the footer's notice about crypto services in Germany.
 */
export default {
  'ASSETS.NAME.AUD': 'Dólar australiano',
  'ASSETS.NAME.BRL': 'Real brasileño',
  'ASSETS.NAME.CAD': 'Dólar canadiense',
  'ASSETS.NAME.CHF': 'Franco suizo',
  'ASSETS.NAME.EUR': 'Euro',
  'ASSETS.NAME.GBP': 'Libra esterlina',
  'ASSETS.NAME.JPY': 'Yen japonés',
  'ASSETS.NAME.PLN': 'Esloti polaco',
  'ASSETS.NAME.USD': 'Dólar de EE. UU.',
  'ASSETS.TREND.negative': 'Bajada',
  'ASSETS.TREND.positive': 'Subida',
  'TARSEL_PERMANENT_FOOTER_BANNER.TEXT':
    'Tarsel presta los servicios de criptoactivos en Alemania. Los criptoactivos son volátiles y puedes perder todo lo que pongas.',
};
