/*
 * Gathers the screens and sheets of the define step into one map, keyed by the route names that
 * navigation uses, such as the `RecurringIntervalPanel` opened from the schedule controls.
 */
import { Holdex, StocksEtfs } from '@frontend/design-system-icons';
import { infoSheets } from '@frontend/design-system-ui-kit-mobile';
import { DefineView } from './DefineView';
import { PatternDayTraderWarningSheet } from './equities/PatternDayTraderWarningSheet';
import { RecurringIntervalPanel } from './schedule/RecurringIntervalPanel';
import { t } from './texts';

export const screens = {
  Define: DefineView,
  PatternDayTraderWarningSheet,
  RecurringIntervalPanel,
  ...infoSheets({
    // The texts are looked up when this function is called.
    HoldexInfoPanel: () => ({
      icon: Holdex,
      title: t('EQUITIES.HOLDEX_INFO.TITLE'),
      body: t('EQUITIES.HOLDEX_INFO.BODY'),
    }),
    TraditionalStocksInfoPanel: () => ({
      icon: StocksEtfs,
      title: t('EQUITIES.TRADITIONAL_STOCKS.TITLE'),
      body: t('EQUITIES.TRADITIONAL_STOCKS.BODY'),
    }),
  }),
};
