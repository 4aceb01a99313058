/*
 * Explains a single vault: what it does, who runs it, its rate, the time a withdrawal takes and
 * the risk. The rows for provider and rate are left out when there is no value for them, while the
 * waiting time and the risk are shown in every case.
 */
import { InfoSheet, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useRouteParams } from '../../../base/navigation';
import { getStrategyLockPeriod, useFormatTimePeriod } from '../../../markets/earnRates';
import {
  getHybridVaultDescription,
  getHybridVaultDetailedName,
  getHybridVaultProvider,
} from '../../../trading/transactions';

import { EarnInfoRow } from '../inputFlow/review/EarnInfoTable';
import { useDescribeRates } from '../rateTexts';
import { useTranslation } from './texts';

/** Who runs a vault, and what it does with the money. */
export function HybridStrategyInfoSheet() {
  const { t } = useTranslation();
  // The route carries the whole strategy and not its id, so the sheet shows it as it was when the
  // customer opened it.
  const { strategy } = useRouteParams<'HybridStrategyInfoSheet'>();
  const { formatTimePeriod } = useFormatTimePeriod();
  // The hook returns a function, which is then called with the strategy; the hook itself must stay
  // at the top level.
  const { rate } = useDescribeRates()(strategy);
  const provider = getHybridVaultProvider(strategy);
  return (
    <InfoSheet
      body={getHybridVaultDescription(strategy, t)}
      testID="HybridStrategyInfoSheet"
      title={getHybridVaultDetailedName(strategy, t)}
    >
      <Layout>
        {provider && (
          <EarnInfoRow label={t('EARN.HYBRID_STRATEGY_INFO_SHEET.RUN_BY')} value={provider} />
        )}
        {rate && (
          <EarnInfoRow
            label={t('EARN.HYBRID_STRATEGY_INFO_SHEET.RATE')}
            tone="positive"
            value={rate}
          />
        )}
        <EarnInfoRow
          label={t('EARN.HYBRID_STRATEGY_INFO_SHEET.WAIT')}
          value={formatTimePeriod(getStrategyLockPeriod(strategy), true)}
        />
        <Text spacingTop={4} tone="neutral" type="body3">
          {t('EARN.HYBRID_STRATEGY_INFO_SHEET.RISK')}
        </Text>
      </Layout>
    </InfoSheet>
  );
}
