/*
 * Shows the market filters as segments beside a search button. Both only write to state that lives
 * outside the component, so whatever reads the same state follows without props.
 */
import { useTap } from '@frontend/app-core';
import { Search } from '@frontend/design-system-icons';
import {
  IconButton,
  Layout,
  ScrollRow,
  SegmentedControl,
} from '@frontend/design-system-ui-kit-mobile';
import { MARKET_FILTERS } from './filterMarkets';
import { marketFilter$, searchEnabled$ } from './listState';
import { useTranslation } from './texts';

/** Narrows the list, or turns it into a search. */
export function PropMarketFilters() {
  const { t } = useTranslation();
  const filter = useTap(marketFilter$);
  // The label key is composed from the filter's id, so a new entry in MARKET_FILTERS also needs a
  // text under PROPS.MARKETS.FILTER.
  return (
    <Layout align="center" gap={3} horizontal spacingVertical={2}>
      <Layout shrink>
        <ScrollRow spacingHorizontal={0}>
          <SegmentedControl
            accessibilityLabel={t('PROPS.MARKETS.FILTER')}
            itemSizing="content"
            items={MARKET_FILTERS.map((id) => ({ id, label: t(`PROPS.MARKETS.FILTER.${id}`) }))}
            onChange={marketFilter$.set}
            value={filter}
          />
        </ScrollRow>
      </Layout>
      <IconButton
        accessibilityLabel={t('PROPS.MARKETS.SEARCH')}
        icon={Search}
        onPress={() => searchEnabled$.set(true)}
        tone="neutral"
      />
    </Layout>
  );
}
