/*
 * Lists the assets of one transaction in a sheet, with the amount, worth and fee of each. The
 * entries come ready-made through the route parameters, and each is spread into a row that does
 * its own formatting. That row is a component because its formatters are hooks tied to one asset,
 * which could not be called inside the `map`.
 */
import { InfoSheet, Layout, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { getAssetKey } from '@frontend/trading-utils';
import { AssetRow } from '../../../markets';
import { useRouteParams } from '../../../navigation';
import type { AssetBreakdownEntry } from '../receiptRules';
import { useTranslation } from '../texts';

function Entry({ asset, amount, display }: AssetBreakdownEntry) {
  const { t } = useTranslation();
  const formatAmount = useAssetFormatter(asset, { decimals: 'asset', sign: 'never' });
  // Worth and fee share the display asset, which may differ from the row's own; without one the
  // formatter gets null.
  const formatWorth = useAssetFormatter(display.asset ?? null, { sign: 'never' });
  const fee = t('TRANSACTION_DETAILS.FEE_OF', { amount: formatWorth(display.fee) });
  return (
    <AssetRow
      asset={asset}
      right={
        <ListItem.Right>
          <ListItem.RightPrimaryLabel>{formatWorth(display.amount)}</ListItem.RightPrimaryLabel>
          <ListItem.SecondaryLabel>{fee}</ListItem.SecondaryLabel>
        </ListItem.Right>
      }
      subtitle={formatAmount(amount)}
    />
  );
}

export function AssetBreakdownPanel() {
  const { t } = useTranslation();
  // Rows are keyed by asset, so the entries must not name the same asset twice.
  const { entries } = useRouteParams<'AssetBreakdownPanel'>();
  return (
    <InfoSheet title={t('TRANSACTION_DETAILS.AMOUNTS_AND_FEES')}>
      <Layout>
        {entries.map((entry) => (
          <Entry key={getAssetKey(entry.asset)} {...entry} />
        ))}
      </Layout>
    </InfoSheet>
  );
}
