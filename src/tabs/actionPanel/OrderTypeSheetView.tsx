/*
 * Asks which kind of order the customer wants, recurring or custom, and hands the answer to the
 * action panel. It only routes: the panel turns the order type into preselected trade options.
 */
import { Calendar, LineChartUp } from '@frontend/design-system-icons';
import { BottomSheet } from '@frontend/design-system-ui-kit-mobile';
import { useCloseThen, useRootNavigation } from '../../base/navigation';
import { ActionRow } from './ActionRow';
import { useTranslation } from './texts';

export function OrderTypeSheetView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const closeThen = useCloseThen();
  // The sheet closes before the panel opens. `TRADING` makes `ActionPanelView` choose the trading
  // panel, which reads the order type from the same params.
  const choose = (orderType: 'recurring' | 'custom') =>
    closeThen(() => navigation.navigate('ActionPanel', { filterCategory: 'TRADING', orderType }));
  return (
    <BottomSheet isScreensPanel title={t('PORTFOLIO.QUICK_ACCESS.ORDERS.CTA_TITLE')}>
      <ActionRow
        icon={Calendar}
        onPress={() => choose('recurring')}
        title={t('PORTFOLIO.QUICK_ACCESS.ORDERS.SHEET.RECURRING_TITLE')}
      />
      <ActionRow
        icon={LineChartUp}
        onPress={() => choose('custom')}
        title={t('PORTFOLIO.QUICK_ACCESS.ORDERS.SHEET.CUSTOM_TITLE')}
      />
    </BottomSheet>
  );
}
