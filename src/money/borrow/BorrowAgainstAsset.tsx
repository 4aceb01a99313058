/*
 * Offers a loan against a single holding, on a card that opens the borrow flow with that asset
 * already named. The outer component finds out whether the asset is held and counts as collateral.
 * Only then does it mount the inner one, whose hooks read the loan and portfolio data. The amount
 * on the card is the smaller of what may still be borrowed overall and what this holding secures
 * by itself.
 */
import { findCollateralValue, getLoanCollateralStatus } from '@frontend/consumer-loans';
import { Borrow } from '@frontend/design-system-icons';
import { Card, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { createPortfolioDetailQueryOptions } from '@frontend/portfolio-sdk';
import { type AssetReference, getAssetKey } from '@frontend/trading-utils';
import type { PortfolioDetailAsset } from '@frontend/zweb-internal-handlers';
import { useQuery } from '@tanstack/react-query';
import { Decimal } from 'decimal.js';
import { useSelector } from 'react-redux';
import { assetSelector } from '../../base/appLoading';
import { useRootNavigation } from '../../base/navigation';
import { useAssetName, usePortfolioAssetDetail } from '../../markets/markets';

import { useLoanAmountFormatter } from './LoanCentre/useLoanAmountFormatter';
import { useLoanCentreData } from './LoanCentre/useLoanCentreData';

/**
 * The portfolio calls the field class and may leave it out. Taking 'currency' in that case gives
 * such an entry a full reference, from which a key can be made.
 */
const toReference = ({ asset, class: asset_class = 'currency' }: PortfolioDetailAsset) => ({
  asset,
  asset_class,
});

const { useTranslation } = defineTexts({
  'BORROW_FLOW.ENTRY.TITLE': 'Borrow against {{asset}}',
  'BORROW_FLOW.ENTRY.BODY': 'Up to {{amount}}, without selling',
});

/** What the holding alone secures, in whole units of the borrow asset. */
function useSecuredBy(asset: AssetReference, collateralValue: number, borrowAsset: string) {
  const { data } = useQuery(
    createPortfolioDetailQueryOptions({ params: { quoteCurrency: borrowAsset } }),
  );
  const held = data?.assets.find((each) => getAssetKey(toReference(each)) === getAssetKey(asset));
  // The portfolio is valued in the borrow asset, so no conversion is needed here. Rounding down
  // keeps the card from promising more than is secured. Decimal matters because of that rounding:
  // 100 times 0.57 is 56.99999999999999 in plain numbers and would come out as 56, not 57. The
  // result is undefined until the portfolio has loaded, or if the asset isn't in it.
  return held && Decimal.mul(held.cash_value, collateralValue).floor().toNumber();
}

function Entry({ asset, collateralValue }: { asset: AssetReference; collateralValue: number }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { canBorrowMore, available = 0, minimum, borrowAsset } = useLoanCentreData();
  const secured = useSecuredBy(asset, collateralValue, borrowAsset);
  const format = useLoanAmountFormatter(borrowAsset, { isOwn: true });
  const name = useAssetName(asset) ?? asset.asset;
  // With 800 available and 625 secured, the card offers 625. A figure that is still unknown counts
  // as 0, so a minimum above 0 keeps the card hidden until both are there.
  const most = Math.min(available, secured ?? 0);
  if (!canBorrowMore || most < minimum) return null;
  return (
    <Card paddingSize="none">
      <ListItem
        icon={<ListItem.CircleIcon icon={Borrow} tone="brand" />}
        onPress={() => navigation.navigate('BorrowFlow', { collateralAsset: asset.asset })}
        showNavigationHint
        spacingHorizontal={5}
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel wrap>
            {t('BORROW_FLOW.ENTRY.TITLE', { asset: name })}
          </ListItem.LeftPrimaryLabel>
          <ListItem.SecondaryLabel wrap>
            {t('BORROW_FLOW.ENTRY.BODY', { amount: format(most) })}
          </ListItem.SecondaryLabel>
        </ListItem.Left>
      </ListItem>
    </Card>
  );
}

/** On the page of a coin that the customer holds, and that secures loans. */
export function BorrowAgainstAsset({ asset }: { asset: AssetReference }) {
  const info = useSelector((state: Parameters<typeof assetSelector>[0]) =>
    assetSelector(state, { assetName: asset.asset }),
  );
  const held = usePortfolioAssetDetail({ asset: asset.asset, assetClass: asset.asset_class });
  // A missing balance counts as 0, and text that isn't a number becomes NaN, which isn't above 0
  // either.
  const isHeld = Number(held.data?.cash_balance ?? 0) > 0;
  // An asset without a known collateral value gets 0 here, and the status check below then decides
  // on that number.
  const collateralValue = findCollateralValue(info && [info], asset) ?? 0;
  return (
    isHeld &&
    getLoanCollateralStatus({ collateralValue }) === 'collateral' && (
      <Entry asset={asset} collateralValue={collateralValue} />
    )
  );
}
