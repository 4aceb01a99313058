/*
 * Lists the assets held in one account, with search, so that a transfer can take one of them. The
 * account comes from the route's parameters; its balances give the asset codes, for which market
 * data is then loaded, and useAssetSections puts the result under headers. A press hands the asset
 * to the caller's callback and goes back. Because one load feeds the other, the results join the
 * loading and failure of both.
 */
import { ListItem, StateMessage, Text } from '@frontend/design-system-ui-kit-mobile';
import { callbackOf, useRootNavigation } from '../../../base/navigation';
import { AssetRow, ListItemAssetTicker, useAssetsWithData } from '../../../markets/markets';
import {
  type AppVariantProps,
  SearchFields,
  SearchResults,
  SearchScreen,
  useSearchControls,
} from '../../../markets/search';

import { FundingNavBar } from '../FundingNavBar';
import { useAssetSections } from '../useAssetSections';
import { useAmountFormatter, useTransferable } from './balances';
import { useTranslation } from './texts';

function Balance({ asset, balance }: { asset: string; balance: string }) {
  // The hook returns a formatter, applied at once to the balance. As a hook it cannot be called
  // inside renderAsset for each row, which is why this is a component.
  const text = useAmountFormatter(asset, { isOwn: true })(balance);
  return (
    <ListItem.Right>
      <ListItem.RightPrimaryLabel>{text}</ListItem.RightPrimaryLabel>
    </ListItem.Right>
  );
}

/** Picks among what is free in the account that a transfer leaves. */
export function Transfer({
  params: { transfer },
  unavailableAssetsMap,
  comingSoonAssetsMap,
}: AppVariantProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const controls = useSearchControls();
  const { data, isPending, isLoadingError, refetch } = useTransferable(transfer?.accountId);
  // Until the balances arrive this list of codes is empty; isPending, joined into isLoading below,
  // keeps that from passing for an empty account.
  const held = useAssetsWithData(
    Object.keys(data?.balances ?? {}).map((asset) => ({ asset, asset_class: 'currency' })),
  );
  const sections = useAssetSections({
    assets: held.assets,
    searchTerm: controls.searchTerm,
    unavailableAssetsMap,
    comingSoonAssetsMap,
  });
  // Retries the step that failed. Without balances there are no codes to load data for, so they
  // come first; otherwise only the asset data is fetched again.
  const reload = isLoadingError ? refetch : held.refetch;

  function pick(asset: string) {
    // A quick second press can come when the screen is already closing. Without this test it would
    // pick again and go back one screen too far.
    if (!navigation.isFocused()) return;
    callbackOf(transfer?.onPick)(asset);
    navigation.goBack();
  }

  return (
    <SearchScreen
      header={
        <FundingNavBar hideClose title={t('WALLET_TRANSFER.PICKER.TITLE')}>
          <SearchFields {...controls} />
        </FundingNavBar>
      }
    >
      <SearchResults
        controls={controls}
        empty={<StateMessage body={t('WALLET_TRANSFER.NOTHING')} />}
        renderAsset={({ asset, asset_class }) => (
          <AssetRow
            asset={{ asset, asset_class }}
            onPress={() => pick(asset)}
            right={<Balance asset={asset} balance={data?.balances[asset] ?? '0'} />}
            subtitle={<ListItemAssetTicker asset={{ asset, asset_class }} disableEarnInfo />}
            visibilityContext="balance"
          />
        )}
        renderHeader={({ header }) => (
          <Text accessibilityRole="header" spacingBottom={2} spacingTop={5} type="heading6">
            {header}
          </Text>
        )}
        results={{
          ...sections,
          isLoading: isPending || held.isLoading,
          retry: isLoadingError || held.isError ? () => void reload() : undefined,
        }}
      />
    </SearchScreen>
  );
}
