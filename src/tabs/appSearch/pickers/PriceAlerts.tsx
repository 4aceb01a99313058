import type { AssetEntry } from '@frontend/trade-foundation';
import { useOptionalRoute } from '../../../base/navigation';
import { useDisplayCurrency } from '../../../markets/markets';
import { SearchHeader, SearchScreen } from '../../../markets/search/components/SearchHeader';
import { SearchResults } from '../../../markets/search/components/SearchResults';
import { useSearchControls } from '../../../markets/search/engine/useSearchControls';
import { useCoinResults } from '../../../markets/search/pickers/useCoinResults';
import {
  SearchAssetListItem,
  useRowAvailability,
} from '../../../markets/search/rows/SearchAssetListItem';
import type { AppVariantProps } from '../../../markets/search/SearchViewFrame';
import { useTranslation } from '../../../markets/search/texts';

export function PriceAlerts({ params: { navigateOnClose }, ...data }: AppVariantProps) {
  const { t } = useTranslation();
  const controls = useSearchControls();
  const quote = useDisplayCurrency();
  const openCreation = useOptionalRoute('PriceAlertCreation');
  // What is coming soon has no market yet whose price could be watched.
  const availabilityOf = useRowAvailability(data, { comingSoon: true });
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
