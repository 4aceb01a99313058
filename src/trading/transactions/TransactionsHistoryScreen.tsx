/*
 * Shows the transaction history, of one asset if the route names one and of everything otherwise.
 * The route parameters decide the title and what `TransactionsList` is given.
 */
import { Screen } from '@frontend/design-system-ui-kit-mobile';
import { useAllAssetsEverOwned } from '@frontend/portfolio-sdk';
import { useRootNavigation, useRouteParams } from '../../base/navigation';
import { useAssetName } from '../../markets/markets';

import { TransactionsList } from './TransactionsList';
import { useTranslation } from './texts';

export function TransactionsHistoryScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The screen can be opened without any parameters.
  const params = useRouteParams<'TransactionsHistory'>() ?? {};
  const { assetName, assetClass = 'currency', categories, openTransactionRefId } = params;
  const asset = assetName ? { asset: assetName, asset_class: assetClass } : undefined;
  // Falls back to the asset's code while no name is found.
  const name = useAssetName(asset, { length: 'short' }) ?? assetName;
  // Only the full history asks for this. Until there is an answer the list is undefined, and
  // `hasEverAnyAsset` counts as true.
  const { assets: everOwned } = useAllAssetsEverOwned({ enabled: !asset });
  const title = name ? t('TRANSACTIONS.TITLE_OF_ASSET', { asset: name }) : t('TRANSACTIONS.TITLE');
  return (
    <Screen
      header={<Screen.NavBar onBack={navigation.goBack} title={title} />}
      scrollable
      testID="TransactionsHistoryScreen"
    >
      <TransactionsList
        asset={asset}
        categories={categories}
        // Not knowing must not take the filters away.
        hasEverAnyAsset={everOwned?.length !== 0}
        openTransactionRefId={openTransactionRefId}
        refetchWhenFocused
      />
    </Screen>
  );
}
