/*
 * Offers stock lending on a stock's page, or leads to the overview of it for a customer whose
 * status is anything but disabled. The enrolment status and the size of the holding together
 * decide whether the row shows and where a press goes.
 */
import { Stake } from '@frontend/design-system-icons';
import { Card, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../../base/navigation';
import { useIsEquitiesEnabled, usePortfolioAssetDetail } from '../../../markets/markets';

import type { AssetSectionProps } from '../../assetView';
import { useTranslation } from './texts';
import { useStockLendingEnrollment } from './useEquitiesRewards';

/** On the page of a stock that the customer holds. */
export function StockLendingEntry({ asset: { asset } }: Pick<AssetSectionProps, 'asset'>) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { isStockLendingEnrollmentEnabled } = useIsEquitiesEnabled();
  const { stockLendingStatus } = useStockLendingEnrollment();
  const { data: held } = usePortfolioAssetDetail({ asset, assetClass: 'equity' });
  // No holding, or one not loaded yet, counts as 0 shares, which hides the row in either case.
  const shares = Number(held?.cash_balance ?? 0);
  // Decides both the threshold and the target. With 0.5 shares, a customer with lending disabled
  // sees nothing, while one already enrolled still gets the row and can reach the overview to
  // stop.
  const isNew = stockLendingStatus === 'disabled';
  // Only whole shares can be lent.
  const isOffered = isNew ? shares >= 1 : shares > 0;
  // An unknown status hides the row too; otherwise it would count as not new and lead to the
  // overview.
  if (!isStockLendingEnrollmentEnabled || !isOffered || !stockLendingStatus) return null;
  return (
    <Card paddingSize="none">
      <ListItem
        icon={<ListItem.CircleIcon icon={Stake} tone="brand" />}
        onPress={() => navigation.navigate(isNew ? 'StockLendingIntro' : 'StockLendingOverview')}
        showNavigationHint
        spacingHorizontal={5}
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel>{t('STOCK_LENDING.ENTRY.TITLE')}</ListItem.LeftPrimaryLabel>
          <ListItem.SecondaryLabel wrap>
            {t('STOCK_LENDING.ENTRY.BODY', { context: stockLendingStatus })}
          </ListItem.SecondaryLabel>
        </ListItem.Left>
      </ListItem>
    </Card>
  );
}
