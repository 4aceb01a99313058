/*
 * Lists the fees of one equity trade in a sheet, once the query for them has answered.
 */
import { InfoSheet, Layout, QueryState } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { useRouteParams } from '../../../base/navigation';
import { useEquityFees } from '../../trade';

import { FieldRow } from './rows/fieldRows';
import { useTranslation } from './texts';

export function EquityFeeBreakdownPanel() {
  const { t } = useTranslation();
  // The route's strings, two amounts and the trade type, are all that the fees are asked for with.
  const query = useEquityFees(useRouteParams<'EquityFeeBreakdownPanel'>());
  // They come to fractions of a cent.
  const format = useAssetFormatter('USD', { decimals: 6 });
  // A fee's name is both its label and its key, so no two fees may share one.
  return (
    <InfoSheet body={t('EQUITIES.FEE_BREAKDOWN.BODY')} title={t('EQUITIES.FEE_BREAKDOWN.TITLE')}>
      <QueryState name="Equity fees" query={query}>
        {(fees) => (
          <Layout>
            {fees.map(([name, { fee }]) => (
              <FieldRow key={name} label={name} value={format(fee)} />
            ))}
          </Layout>
        )}
      </QueryState>
    </InfoSheet>
  );
}
