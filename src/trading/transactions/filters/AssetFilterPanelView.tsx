/*
 * Renders a searchable list of owned assets in which any number can be ticked. The ticks live in
 * local state, seeded from the route's selection, and reach the caller only through onApply. Owned
 * assets are converted to one shape, sorted by market cap, then searched with the debounced text.
 * Closing from the navigation bar just goes back, which drops unapplied ticks.
 */
import { Documents } from '@frontend/design-system-mobile-illustrations';
import {
  KeyboardAwareScreen,
  Layout,
  ListItem,
  QueryState,
  Screen,
  SearchInput,
  StateMessage,
} from '@frontend/design-system-ui-kit-mobile';
import { getCommonAssetName } from '@frontend/formatting-core';
import { useDebouncedValue } from '@frontend/hooks';
import { createAllAssetsEverOwnedQueryOptions } from '@frontend/portfolio-sdk';
import { getKey } from '@frontend/trade-foundation';
import { useQuery } from '@tanstack/react-query';
import { useMemo, useState } from 'react';
import { callbackOf, useRootNavigation, useRouteParams } from '../../../base/navigation';
import {
  PriceListItemSkeletonList,
  TradeListAssetIcon,
  useAssetName,
} from '../../../markets/markets';
import { useAssetsBySearchTerm, useSortByCryptoMarketCap } from '../../../markets/search';

import { CheckRow } from './CheckRow';
import { FilterPanelFooter } from './FilterPanelFooter';
import { useTranslation } from './texts';

/**
 * The search follows the text once it has rested this long: three letters typed 100 ms apart cause
 * one search, not three.
 */
const TYPING_PAUSE_MS = 200;

/**
 * The shape that getKey, the search and the rows work with. The query and the filters say class
 * where this says asset_class, so toAsset converts on the way in and apply converts back.
 */
interface Asset {
  asset: string;
  asset_class: string;
}

const toAsset = (owned: { asset: string; class: string }): Asset => ({
  asset: owned.asset,
  asset_class: owned.class,
});

export function AssetFilterPanelListItem({
  item: { asset },
  onPress,
  selected,
}: {
  item: { asset: Asset };
  onPress: (asset: Asset) => void;
  selected: boolean;
}) {
  // Undefined until a name is available, and the label shows a skeleton meanwhile.
  const name = useAssetName(asset);
  return (
    <CheckRow
      icon={<TradeListAssetIcon asset={asset.asset} assetClass={asset.asset_class} />}
      onPress={() => onPress(asset)}
      selected={selected}
      verticalPaddingSize="xl"
    >
      <ListItem.LeftPrimaryLabel skeleton={name === undefined}>{name}</ListItem.LeftPrimaryLabel>
      <ListItem.SecondaryLabel>{getCommonAssetName(asset.asset)}</ListItem.SecondaryLabel>
    </CheckRow>
  );
}

/** Chooses among the assets that the customer has ever held. */
export function AssetFilterPanelView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { selected, onApply } = useRouteParams<'AssetFilterPanel'>();
  // The initial value is read on mount only, so later changes to selected would not reach an open
  // panel.
  const [chosen, setChosen] = useState(() => selected.map(toAsset));
  const [text, setText] = useState('');
  const owned = useQuery(createAllAssetsEverOwnedQueryOptions());
  // Keeps the same array between renders while the query data is unchanged, and gives an empty one
  // before data arrives.
  const assets = useMemo(() => owned.data?.map(toAsset) ?? [], [owned.data]);
  const found = useAssetsBySearchTerm(
    useSortByCryptoMarketCap({ assets }),
    useDebouncedValue(text.trim(), TYPING_PAUSE_MS),
  );

  // Compares by key, not by reference: chosen and the listed assets come from separate toAsset
  // calls, so equal assets are different objects.
  const without = (asset: Asset) => chosen.filter((each) => getKey(each) !== getKey(asset));
  // If removing the asset shortens the list, it was chosen. With three chosen, a listed asset
  // leaves two, and 2 < 3 is true; an unlisted one leaves three.
  const isChosen = (asset: Asset) => without(asset).length < chosen.length;
  const toggle = (asset: Asset) => setChosen(isChosen(asset) ? without(asset) : [...chosen, asset]);
  // Reset passes an empty list here directly, so it takes effect without first changing chosen.
  const apply = (choice: Asset[]) => {
    callbackOf(onApply)(choice.map(({ asset, asset_class }) => ({ asset, class: asset_class })));
    navigation.goBack();
  };

  // Rows depend on chosen as well as on data, hence extraData. The empty slot wraps the no-match
  // message in the query's state, so an empty list is not taken for a failed search while assets
  // are loading.
  return (
    <KeyboardAwareScreen
      footer={
        <Layout spacing={5}>
          <FilterPanelFooter
            onApplyPress={() => apply(chosen)}
            onResetPress={() => apply([])}
            selectedFiltersCount={chosen.length}
          />
        </Layout>
      }
      header={<Screen.NavBar onClose={navigation.goBack} title={t('TRANSACTIONS.FILTERS.ASSET')} />}
      scrollable
      testID="AssetFilterPanel"
    >
      <Screen.FlashList
        data={found}
        extraData={chosen}
        keyboardShouldPersistTaps="handled"
        keyExtractor={(asset) => getKey(asset)}
        ListEmptyComponent={
          <QueryState name="Owned assets" query={owned} skeleton={<PriceListItemSkeletonList />}>
            {() => (
              <StateMessage
                body={t('TRANSACTIONS.FILTERS.ASSET.NO_MATCH')}
                illustration={Documents}
              />
            )}
          </QueryState>
        }
        ListHeaderComponent={
          <Layout spacingHorizontal={5} spacingVertical={3}>
            <SearchInput
              onChange={setText}
              placeholder={t('TRANSACTIONS.FILTERS.ASSET.SEARCH')}
              value={text}
            />
          </Layout>
        }
        maintainVisibleContentPosition={{ disabled: true }}
        renderItem={({ item: asset }) => (
          <AssetFilterPanelListItem item={{ asset }} onPress={toggle} selected={isChosen(asset)} />
        )}
      />
    </KeyboardAwareScreen>
  );
}
