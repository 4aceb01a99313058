/*
 * Shows an emptied portfolio as a fiat section with one placeholder row in the portfolio's
 * currency. The section shares its folded state with the regular fiat section.
 */
import { useTap } from '@frontend/app-core';
import { portfolioDetailCurrency$ } from '../../markets';
import { useIsCollapsed$ } from '../balances/collapsedSections';
import { SectionTitle } from '../balances/SectionHeader';
import { BalanceListItemPlaceholder } from './BalanceListItemPlaceholder';
import { DeconstructedContainer } from './DeconstructedContainer';

/** A customer who has taken everything out needs no welcome, only to see that nothing is left. */
export function NoBalancesHadAssetsBefore() {
  const currency = useTap(portfolioDetailCurrency$);
  const isCollapsed = useIsCollapsed$('fiat');
  // Without a currency there is no asset to put in the row. The check comes after the hooks, whose
  // order must not change between renders.
  if (!currency) return null;
  // The footer is drawn even when folded, so the header's container is still closed.
  return (
    <>
      <DeconstructedContainer.Header>
        <SectionTitle section="fiat" spacingVertical={2} />
      </DeconstructedContainer.Header>
      {!isCollapsed && (
        <DeconstructedContainer.Content horizontalPadding={3}>
          <BalanceListItemPlaceholder
            asset={{ asset: currency, asset_class: 'currency' }}
            spacingBottom={0}
            spacingHorizontal={3}
          />
        </DeconstructedContainer.Content>
      )}
      <DeconstructedContainer.Footer spacingBottom={5} />
    </>
  );
}
