/*
 * Offers one way to earn at a time: the rule given to `createDiscoverCard` picks a key, and the
 * callback turns that key into a card. Four of the keys carry nothing that the card needs and map
 * to ready elements with fixed texts. The fifth brings an opportunity, from which the card takes
 * its rate, its asset and the strategy to open.
 */
import { EarnMode } from '@frontend/earn-sdk';
import { usePercentFormatter } from '@frontend/formatting-core';
import Decimal from 'decimal.js';
import { useRootNavigation } from '../../../base/navigation';
import { createDiscoverCard } from '../createDiscoverCard';
import type { EarnOpportunity } from '../rules/decisions';
import { useShouldRenderEarnCardV2 } from '../rules/earnRules';
import { PlainCard } from './PlainCard';
import { ProductCard } from './ProductCard';
import { useTranslation } from './texts';

const BtcVaultCard = () => (
  <PlainCard
    cardKey="btc-vault"
    icon="Vault"
    open={({ navigate }) => navigate('VaultIntroScreen', { asset: 'BTC' })}
    subject="BTC_VAULT"
  />
);

/**
 * Opens the same screen as the bitcoin card; the asset parameter tells the two apart.
 */
const DeFiEarnCard = () => (
  <PlainCard
    cardKey="defi-earn"
    icon="Defi"
    open={({ navigate }) => navigate('VaultIntroScreen', { asset: 'USDC' })}
    subject="DEFI_EARN"
  />
);

const AutoEarnUpsell = () => (
  <PlainCard
    cardKey="auto-earn-upsell"
    icon="Earn"
    open={({ navigate }) => navigate('EarnView', { initialTab: 'autoEarn' })}
    subject="AUTO_EARN"
  />
);

const EarnBondedUpsell = () => (
  <PlainCard
    cardKey="earn-bonded-upsell"
    icon="Earn"
    open={({ navigate }) => navigate('EarnView', { initialTab: 'bondedEarn' })}
    subject="BONDED"
  />
);

function EarnEligibleBondedAssets({ opportunity }: { opportunity: EarnOpportunity }) {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const { id: strategyId, asset, apr_estimate } = opportunity;
  const formatPercent = usePercentFormatter({ decimals: 'flex' });
  // The division turns a percentage into the fraction that is formatted: 5.25 becomes '0.0525'.
  // `toFixed()` without an argument keeps all digits and never writes an exponent, which
  // `toString()` would do for very small rates.
  const rate = formatPercent(new Decimal(apr_estimate.high).div(100).toFixed());
  return (
    <ProductCard
      cardKey="earn-eligible-bonded-assets"
      description={t('HOME.DISCOVERABILITY.BONDED_ASSET.DESCRIPTION', { rate })}
      icon="Earn"
      onPress={() =>
        navigate('EarnAmountInputFlow', { mode: EarnMode.allocate, asset, strategyId })
      }
      title={t('HOME.DISCOVERABILITY.BONDED_ASSET.TITLE', { asset })}
    />
  );
}

/**
 * These elements take no props, so one set is built at load and shared by all renders. A further
 * key without data needs an entry here, or the lookup below finds nothing to draw.
 */
const PLAIN_CARDS = {
  'btc-vault': <BtcVaultCard />,
  'defi-earn': <DeFiEarnCard />,
  'auto-earn-upsell': <AutoEarnUpsell />,
  'earn-bonded-upsell': <EarnBondedUpsell />,
};

export const Earn = createDiscoverCard('earn', useShouldRenderEarnCardV2, (card) =>
  card.key === 'earn-eligible-bonded-assets' ? (
    <EarnEligibleBondedAssets opportunity={card.data.firstOpportunity} />
  ) : (
    PLAIN_CARDS[card.key]
  ),
);
