/**
 * Maps message keys to German text: currency names by code, one word for each direction of a
 * trend, and the footer's notice about crypto services in Germany and their risk.
 */
export default {
  'ASSETS.NAME.AUD': 'Australischer Dollar',
  'ASSETS.NAME.BRL': 'Brasilianischer Real',
  'ASSETS.NAME.CAD': 'Kanadischer Dollar',
  'ASSETS.NAME.CHF': 'Schweizer Franken',
  'ASSETS.NAME.EUR': 'Euro',
  'ASSETS.NAME.GBP': 'Britisches Pfund',
  'ASSETS.NAME.JPY': 'Japanischer Yen',
  'ASSETS.NAME.PLN': 'Polnischer Złoty',
  'ASSETS.NAME.USD': 'US-Dollar',
  'ASSETS.TREND.negative': 'Minus',
  'ASSETS.TREND.positive': 'Plus',
  'TARSEL_PERMANENT_FOOTER_BANNER.TEXT':
    'Kryptodienste in Deutschland werden von Tarsel erbracht. Kryptowerte schwanken stark, und du kannst alles verlieren, was du einsetzt.',
};
