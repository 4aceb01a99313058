/*
 * Lists the customer's own holdings for a flow that gives one of them away, and leaves it to the
 * caller to say which are listed and what a tap does. The holdings come from useSellAssets, are
 * filtered and sorted by worth, then narrowed by the search term and turned into results. The same
 * balances that decide the order are shown in the rows.
 */
import { Portfolio } from '@frontend/design-system-mobile-illustrations';
import { StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { type AssetEntry, isEqualAsset } from '@frontend/trade-foundation';
import type { ReactElement } from 'react';
import { useStackNavigation } from '../../../base/navigation';
import {
  SearchHeader,
  SearchResults,
  SearchScreen,
  toResults,
  useAssetsBySearchTerm,
  useSearchControls,
} from '../../../markets/search';

import type { TradeSearchParams } from './params';
import { SpendSearchListItem } from './SpendSearchListItem';
import { useTranslation } from './texts';
import { useSellAssets } from './useSellAssets';

interface HoldingsPickerProps {
  params: TradeSearchParams;
  title: string;
  emptyTitle: string;
  isListed: (asset: AssetEntry) => boolean;
  onPick: (asset: AssetEntry) => void;
  notice?: ReactElement;
}

/** Chooses among what the customer can give away, the most valuable first. */
export function HoldingsPicker({
  params: { excludeAssets = [] },
  title,
  emptyTitle,
  isListed,
  onPick,
  notice,
}: HoldingsPickerProps) {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  const controls = useSearchControls();
  const { assets, balances, isAskedAnew, isError, refetch, ...state } = useSellAssets();
  // The amounts are strings and are compared as numbers, since as text "9" would rank above "10".
  // A holding without a balance counts as 0 and sinks to the end.
  const worthOf = (asset: AssetEntry) => Number(balances?.get(asset)?.amount_in_display ?? 0);
  // filter returns a new array, so the sort that follows does not reorder the list owned by the
  // hook.
  const held = assets
    .filter(
      (asset) => isListed(asset) && !excludeAssets.some((other) => isEqualAsset(asset, other)),
    )
    .sort((one, other) => worthOf(other) - worthOf(one));
  // Tested on the holdings before the search term is applied: a term without matches must not look
  // like loading, while an empty portfolio that is being asked anew must not yet be called empty.
  const isLoading = state.isLoading || (held.length === 0 && isAskedAnew);
  const found = useAssetsBySearchTerm(held, controls.searchTerm);

  // Replacing takes this search off the stack, so going back from the buy search does not return
  // to an empty list.
  const startBuying = () => navigation.replace('Search', { variant: 'buy' });
  return (
    <SearchScreen header={<SearchHeader {...controls} title={title} />}>
      <SearchResults
        controls={controls}
        empty={
          <StateMessage
            action={{ text: t('SEARCH.HOLDINGS.EMPTY_ACTION'), onPress: startBuying }}
            body={t('SEARCH.HOLDINGS.EMPTY_BODY')}
            illustration={Portfolio}
            size="screen"
            title={emptyTitle}
          />
        }
        header={notice}
        renderAsset={(asset) => (
          <SpendSearchListItem balance={balances?.get(asset)} item={asset} onPress={onPick} />
        )}
        results={toResults({ assets: found, isLoading, retry: isError ? refetch : undefined })}
      />
    </SearchScreen>
  );
}
