/*
 * Shows the cash section with a single zero row in the customer's currency, and below it a button
 * to add money where depositing is available. The card is put together from the
 * DeconstructedContainer pieces, with the shared SectionTitle in its header.
 */
import { useTap } from '@frontend/app-core';
import { Button } from '@frontend/design-system-ui-kit-mobile';
import { portfolioDetailCurrency$ } from '../../../markets/markets';
import { useActionButtons } from '../../actionPanel';

import { useIsCollapsed$ } from '../balances/collapsedSections';
import { SectionTitle } from '../balances/SectionHeader';
import { useTranslation } from '../texts';
import { BalanceListItemPlaceholder } from './BalanceListItemPlaceholder';
import { DeconstructedContainer } from './DeconstructedContainer';

/** A customer who has taken everything out needs no welcome, only to see that nothing is left. */
export function NoBalancesHadAssetsBefore() {
  const { t } = useTranslation();
  const { deposit } = useActionButtons('portfolio-empty-');
  const currency = useTap(portfolioDetailCurrency$);
  // This is the same stored fold as that of the real cash section, so a choice made here still
  // holds once there is a balance.
  const isCollapsed = useIsCollapsed$('fiat');
  // With no currency there is nothing to put in the row, and the button is left out along with the
  // card.
  if (!currency) return null;
  // Folding removes only the middle piece; the footer stays and closes the card right under its
  // header.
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
      {deposit && (
        <Button
          emphasis="medium"
          onPress={deposit}
          spacingHorizontal={5}
          text={t('PORTFOLIO.EMPTY.ADD_MONEY')}
        />
      )}
    </>
  );
}
