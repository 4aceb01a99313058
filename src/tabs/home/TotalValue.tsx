/*
 * Shows the customer's total balance, its change over the chosen interval and a notice about
 * outdated figures. The holdings query steers the screen: a failure with no holdings replaces
 * everything with a retry message, while a failure over holdings already loaded keeps the figures
 * and is handed to the notification hook.
 */
import { quoteSelector } from '@frontend/app-core';
import { ErrorBoundary, FailureMessage, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { NotificationsStack } from '@frontend/messaging';
import { useSelector } from 'react-redux';
import { balancesVisibilitySelector } from '../../base/preferences';
import { usePortfolioHoldings } from '../../markets/balances';
import { getPerformanceIndicatorLabel } from '../../markets/chart';
import {
  BalanceChange,
  HeroBalance,
  useHomeIntervalKey,
  useOutdatedNotification,
} from '../portfolio';

import { useTranslation } from './texts';

export function TotalValue() {
  const { t } = useTranslation();
  const { holdings, isFailing, updatedAt, refetch } = usePortfolioHoldings();
  const { intervalKey } = useHomeIntervalKey();
  const outdated = useOutdatedNotification({ isFailing, updatedAt });
  // Both selectors run before the early return below, so the order of hooks stays the same when
  // the failure message takes over.
  const shared = {
    balancesHidden: !useSelector(balancesVisibilitySelector),
    quoteAsset: useSelector(quoteSelector),
  };

  if (isFailing && !holdings) {
    return <FailureMessage body={t('HOME.BALANCE_ERROR.TEXT')} onRetry={() => void refetch()} />;
  }
  // The change row goes only for a list known to be empty; while holdings are still undefined, the
  // comparison with 0 holds and the row stays.
  return (
    <Layout spacingHorizontal={5}>
      <NotificationsStack notifications={[outdated]} spacingBottom={5} />
      <Text accessibilityRole="header" tone="neutral" type="body2">
        {t('PORTFOLIO.TOTAL_VALUE')}
      </Text>
      <HeroBalance {...shared} />
      {holdings?.length !== 0 && (
        <Layout align="center" gap={3} horizontal>
          <ErrorBoundary name="Balance change" fallback={null}>
            <BalanceChange {...shared} intervalKey={intervalKey} />
          </ErrorBoundary>
          <Text tone="neutral" type="body2">
            {getPerformanceIndicatorLabel(intervalKey, t)}
          </Text>
        </Layout>
      )}
    </Layout>
  );
}
