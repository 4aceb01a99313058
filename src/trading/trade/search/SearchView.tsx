/*
 * Picks the search for the route's variant and renders it inside the shared frame. The frame
 * supplies the search data through its render function, and the variant receives that data
 * together with the route's parameters.
 */
import { useRouteParams } from '../../../base/navigation';
import { SearchViewFrame } from '../../../markets/search';

import { Buy } from './Buy';
import { ConvertFromExtended } from './ConvertFromExtended';
import { ConvertToExtended } from './ConvertToExtended';
import { Sell } from './Sell';

/**
 * The keys have to cover every variant in TradeSearchParams, because the lookup below has no
 * fallback.
 */
const VARIANTS = {
  buy: Buy,
  sell: Sell,
  convertFromExtended: ConvertFromExtended,
  convertToExtended: ConvertToExtended,
};

/** Where a trade gets its asset. */
export function SearchView() {
  const params = useRouteParams<'Search', 'Trade'>();
  const { variant, conversionOtherAsset } = params;
  const Variant = VARIANTS[variant];
  return (
    <SearchViewFrame conversionOtherAsset={conversionOtherAsset?.asset} variant={variant}>
      {(data) => <Variant {...data} params={params} />}
    </SearchViewFrame>
  );
}
