/*
 * Defines the English texts for currency names, price trends and the German footer banner, and
 * exports a plain `t` beside the `useTranslation` hook, through which components also learn the
 * language.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { t, useTranslation } = defineTexts({
  'ASSETS.NAME.AUD': 'Australian Dollar',
  'ASSETS.NAME.BRL': 'Brazilian Real',
  'ASSETS.NAME.CAD': 'Canadian Dollar',
  'ASSETS.NAME.CHF': 'Swiss Franc',
  'ASSETS.NAME.EUR': 'Euro',
  'ASSETS.NAME.GBP': 'British Pound',
  'ASSETS.NAME.JPY': 'Japanese Yen',
  'ASSETS.NAME.PLN': 'Polish Złoty',
  'ASSETS.NAME.USD': 'US Dollar',
  'ASSETS.TREND.negative': 'Down',
  'ASSETS.TREND.positive': 'Up',
  'TARSEL_PERMANENT_FOOTER_BANNER.TEXT':
    'Crypto services in Germany are provided by Tarsel. Crypto assets are volatile, and you may lose all that you put in.',
});
