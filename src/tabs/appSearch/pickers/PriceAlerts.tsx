/*
 * Lets the user pick a coin to create a price alert for. Assets and their availability come from
 * the search frame, and a tap hands the coin over to the creation route.
 */
import type { AssetEntry } from '@frontend/trade-foundation';
import { useOptionalRoute } from '../../../base/navigation';
import { useDisplayCurrency } from '../../../markets/markets';
import {
  type AppVariantProps,
  SearchAssetListItem,
  SearchHeader,
  SearchResults,
  SearchScreen,
  searchTexts,
  useCoinResults,
  useRowAvailability,
  useSearchControls,
} from '../../../markets/search';

const { useTranslation } = searchTexts;

/**
 * `navigateOnClose` isn't used here but passed on to the creation route; the rest of the props
 * serve as the search data.
 */
export function PriceAlerts({ params: { navigateOnClose }, ...data }: AppVariantProps) {
  const { t } = useTranslation();
  const controls = useSearchControls();
  const quote = useDisplayCurrency();
  const openCreation = useOptionalRoute('PriceAlertCreation');
  // What is coming soon has no market yet whose price could be watched.
  const availabilityOf = useRowAvailability(data, { comingSoon: true });
  // The alert is quoted in the user's display currency. If the creation route isn't available,
  // `openCreation` is undefined and a tap does nothing.
  const pick = ({ asset }: AssetEntry) => openCreation?.({ asset, quote, navigateOnClose });

  return (
    <SearchScreen header={<SearchHeader {...controls} title={t('SEARCH.PRICE_ALERTS.TITLE')} />}>
      <SearchResults
        controls={controls}
        renderAsset={(asset) => (
          <SearchAssetListItem {...availabilityOf(asset)} asset={asset} onPress={pick} />
        )}
        results={useCoinResults(data, controls.searchTerm)}
      />
    </SearchScreen>
  );
}
