import { getLoanCollateralStatus } from '@frontend/consumer-loans';
import { Borrow } from '@frontend/design-system-icons';
import { Card, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useQuoteAssetFormatter } from '@frontend/formatting-core';
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import type { AssetReference } from '@frontend/trading-utils';
import { useSelector } from 'react-redux';
import {
  assetSelector,
  useAssetName,
  useDisplayCurrency,
  usePortfolioAssetDetail,
} from '../markets';
import { useRootNavigation } from '../navigation';
import { balancesVisibilitySelector } from '../preferences/preferencesSlice';
import { useConvertedLoanAvailableAmount } from './loanAmounts';

const { useTranslation } = defineTexts({
  'BORROW_FLOW.ENTRY.TITLE': 'Borrow against {{asset}}',
  'BORROW_FLOW.ENTRY.BODY': 'Up to {{amount}}, without selling',
});

/** On the page of a coin that the customer holds, and that secures loans. */
export function BorrowAgainstAsset({ asset }: { asset: AssetReference }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const info = useSelector((state: Parameters<typeof assetSelector>[0]) =>
    assetSelector(state, { assetName: asset.asset }),
  );
  const held = usePortfolioAssetDetail({ asset: asset.asset });
  const isHeld = Number(held.data?.cash_balance ?? 0) > 0;
  const status = getLoanCollateralStatus({ collateralValue: info?.collateral_value });
  const available = useConvertedLoanAvailableAmount({
    targetAsset: useDisplayCurrency(),
    enabled: isHeld && status === 'collateral',
  });
  const format = useQuoteAssetFormatter({ decimals: 'none' });
  const isVisible = useSelector(balancesVisibilitySelector);
  const name = useAssetName(asset) ?? asset.asset;
  const amount = Math.floor(available.availableAmount);
  if (!available.isLoansUser || amount <= 0) return null;
  return (
    <Card paddingSize="none">
      <ListItem
        icon={<ListItem.CircleIcon icon={Borrow} tone="brand" />}
        onPress={() => navigation.navigate('BorrowFlow', { collateralAsset: asset.asset })}
        showNavigationHint
        spacingHorizontal={5}
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel>
            {t('BORROW_FLOW.ENTRY.TITLE', { asset: name })}
          </ListItem.LeftPrimaryLabel>
          <ListItem.SecondaryLabel>
            {t('BORROW_FLOW.ENTRY.BODY', {
              amount: isVisible ? format(amount) : format.obscure(amount),
            })}
          </ListItem.SecondaryLabel>
        </ListItem.Left>
      </ListItem>
    </Card>
  );
}
