/*
 * Shows what the customer holds of one asset, split into what is on hold and what is available.
 * The portfolio entry supplies the total and the available part, and the rest is worked out from
 * them.
 */
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { parseDecimal, useAssetFormatter } from '@frontend/formatting-core';
import { useRouteParams } from '../../../../base/navigation';
import { usePortfolioAssetDetail } from '../../../../markets/markets';

import { LimitTable } from './LimitTable';
import { useTranslation } from './texts';

/** The portfolio lists only what is held. */
const NOTHING = { cash_balance: '0', avail_trade: '0' };

export function TradeAvailableBalanceView() {
  const { t } = useTranslation();
  const { assetName, assetClass } = useRouteParams<'AvailableBalance'>();
  const { data, isSuccess } = usePortfolioAssetDetail({ asset: assetName, assetClass });
  // A successful answer without an entry means zero. While loading or after a failure the amounts
  // stay undefined, so that no empty balance is claimed.
  const entry = data ?? (isSuccess ? NOTHING : undefined);
  const format = useAssetFormatter({ asset: assetName, asset_class: assetClass }, { isOwn: true });
  const total = parseDecimal(entry?.cash_balance);
  const available = parseDecimal(entry?.avail_trade);
  // Decimals keep digits that a number would lose. A total of 2 with 1.5 available leaves 0.5 on
  // hold. The checks guard against missing values; a decimal of zero passes them.
  const onHold = total && available && total.minus(available);
  return (
    <InfoSheet title={t('PTL.AVAILABLE_BALANCE.HEADING')}>
      <LimitTable
        left={[t('PTL.AVAILABLE_BALANCE.AVAILABLE'), format(available?.toFixed())]}
        taken={[t('PTL.AVAILABLE_BALANCE.ON_HOLD'), format(onHold?.toFixed())]}
        whole={[t('PTL.AVAILABLE_BALANCE.TOTAL'), format(total?.toFixed())]}
      />
    </InfoSheet>
  );
}
