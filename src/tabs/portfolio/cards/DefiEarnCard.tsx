/*
 * Shows a card that leads to DeFi earning with USDC. It appears only if the feature is enabled,
 * the asset is among the customer's portfolio currencies, there is somewhere to navigate to and
 * the card isn't hidden by a snooze. A press is tracked first and then navigates.
 */
import { useTap } from '@frontend/app-core';
import { Earn } from '@frontend/design-system-icons';
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import { portfolioCurrencyNonEquityList$ } from '../../../markets/markets';
import { useIsDefiEarnCardEnabled, useNavigateToDeFiEarn } from '../../../money/earn';
import {
  DiscoverabilityCardWithSnooze,
  getDiscoverabilityCardTitle,
  useDiscoverabilityCardTracking,
  useSnoozeDiscoverCard,
} from '../../discoverCards';

import { useTranslation } from '../texts';

/**
 * The snooze check and the card itself must use the same key and revision, or a snooze made in the
 * card would not be found by the check.
 */
const CARD = { cardKey: 'defi-earn', revision: 1 };
/**
 * Used for the holding check, the destination and the title alike, so that the three can't drift
 * apart.
 */
const asset = 'USDC';

/** Tells a customer who holds the vaults' stablecoin that it can earn there. */
export function DefiEarnCard() {
  const { t } = useTranslation();
  const isEnabled = useIsDefiEarnCardEnabled();
  const isHeld = useTap(portfolioCurrencyNonEquityList$).includes(asset);
  const { canNavigate, navigateToDeFiEarn } = useNavigateToDeFiEarn({ asset });
  const { isHidden } = useSnoozeDiscoverCard(CARD.cardKey, CARD.revision);
  const trackPress = useDiscoverabilityCardTracking(getDiscoverabilityCardTitle(CARD.cardKey));
  if (!isEnabled || !isHeld || !canNavigate || isHidden) return null;
  return (
    <Layout spacingHorizontal={5} spacingTop={4}>
      <DiscoverabilityCardWithSnooze
        {...CARD}
        description={t('PORTFOLIO.DEFI_EARN_CARD.BODY')}
        displayedIn="Portfolio"
        icon={<Earn size="lg" tone="brand" />}
        onPress={() => {
          trackPress();
          navigateToDeFiEarn();
        }}
        title={t('PORTFOLIO.DEFI_EARN_CARD.TITLE', { asset })}
      />
    </Layout>
  );
}
