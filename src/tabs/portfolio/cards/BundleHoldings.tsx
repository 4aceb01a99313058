/*
 * Lists the bundles that a customer holds, the most valuable first, in a card that can be folded.
 * The portfolio summary supplies ids and values; BundleHoldings filters and sorts them, and each
 * BundleRow looks up its own name and formats its worth. Where other sections show a sum, the
 * title carries a note instead.
 */
import { Container, Layout, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset } from '@frontend/formatting-core';
import type { PortfolioSummary } from '@frontend/zweb-internal-handlers';
import { useDeferredValue } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { usePortfolioSummary } from '../../../markets/balances';
import { AssetRow, RowFigures, useGetCmsBundle } from '../../../markets/markets';

import { useIsCollapsed$ } from '../balances/collapsedSections';
import { SectionTitle } from '../balances/SectionHeader';
import { useTranslation } from '../texts';
import { PortfolioBundleAprBadge } from './badges';

interface Display {
  quoteAsset: string;
}

function BundleRow({ id, value, quoteAsset }: Display & { id: string; value: string | undefined }) {
  const navigation = useRootNavigation();
  // The name comes from a separate request for each bundle, and until it is there the row goes by
  // its id.
  const { data: bundle } = useGetCmsBundle({ symbol: id });
  const worth = useFormattedAsset(value, quoteAsset, { isOwn: true });
  return (
    <AssetRow
      asset={{ asset: id, asset_class: 'bundle' }}
      name={bundle?.name ?? id}
      onPress={() => navigation.push('Asset', { assetName: id, assetClass: 'bundle' })}
      right={<RowFigures change={undefined} figure={worth} />}
      spacingHorizontal={5}
      subtitle={<PortfolioBundleAprBadge bundleSymbol={id} />}
    />
  );
}

/**
 * One array shared by all renders. A new empty array each time would look like a changed value to
 * useDeferredValue and set off another render in the background.
 */
const NONE: NonNullable<PortfolioSummary['bundles']> = [];

/** A bundle is its coins, which stand in the sections above: it adds nothing to the total. */
export function BundleHoldings(display: Display) {
  const { t } = useTranslation();
  const isCollapsed = useIsCollapsed$('bundles');
  const held = usePortfolioSummary().data?.bundles;
  // They stand far below what is seen first, and nothing waits until all of them are drawn.
  const bundles = useDeferredValue(held ?? NONE, NONE);
  // The values are text, so they are compared as numbers: "90" belongs below "100", though as text
  // it would sort above. A missing value becomes NaN, which is not greater than 0, and drops out
  // with the zeros. Sorting works in place, but on the array that filter has just made, so the
  // summary keeps its order.
  const byValue = bundles
    .filter(({ total_value }) => Number(total_value) > 0)
    .sort((a, b) => Number(b.total_value) - Number(a.total_value));
  if (byValue.length === 0) return null;
  return (
    <Container paddingSize="none" spacingHorizontal={5} spacingTop={4} testID="BundleHoldings">
      <SectionTitle
        section="bundles"
        total={<ListItem.SecondaryLabel>{t('PORTFOLIO.BUNDLES_INCLUDED')}</ListItem.SecondaryLabel>}
      />
      {!isCollapsed && (
        <Layout spacingBottom={3}>
          {byValue.map(({ id, total_value }) => (
            <BundleRow key={id} {...display} id={id} value={total_value} />
          ))}
        </Layout>
      )}
    </Container>
  );
}
