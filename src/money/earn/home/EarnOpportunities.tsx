/*
 * Draws a carousel of cards, one for each holding that could be put to earn, and under it a link
 * to stake several at once. A hook turns the allocatable assets, the rate preference and the clock
 * into a list of opportunities. The section maps that list to cards, and each card formats its own
 * figures and opens the allocation of its own asset. The section looks only at the length of the
 * list, so it has no placeholder while loading and takes no room when there is nothing to offer.
 */
import { Card, Carousel, Layout, Text, TextLink } from '@frontend/design-system-ui-kit-mobile';
import { useEarnClock } from '@frontend/earn-sdk';
import {
  useAssetFormatter,
  usePercentFormatter,
  useQuoteAssetFormatter,
} from '@frontend/formatting-core';
import { useMemo } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { useIsAprToApyEnabled } from '../../../markets/earnRates';
import { TradeAssetIcon } from '../../../markets/markets';

import { useIsMultipleAssetStakingEnabled } from '../gates/features';
import { useOpenAllocation } from '../gates/useOpenAllocation';
import { getNumberOfDecimalsBasedOnAssetTicker } from './amounts';
import { constructEarnOpportunities, type EarnOpportunity } from './earnOpportunities';
import { OpportunityCardWrapper } from './PressableContainers';
import { SectionHeader } from './SectionHeader';
import { useTranslation } from './texts';
import { useAllocatableAssets } from './useAllocatableAssets';

const CARD_WIDTH = 200;

/**
 * Hands on isLoading next to the list, so that a caller can tell an empty list from one that is
 * still on its way.
 */
export function useEarnOpportunities() {
  const { assets, isLoading } = useAllocatableAssets();
  const preferApy = useIsAprToApyEnabled();
  const now = useEarnClock();
  // Worked out anew only when the assets, the preference or the clock's value changes; between
  // those, callers get the same array.
  const opportunities = useMemo(
    () => constructEarnOpportunities(assets, preferApy, now),
    [assets, preferApy, now],
  );
  return { opportunities, isLoading };
}

/**
 * A component of its own because the hooks below take the asset of one card, and hooks can't be
 * called inside the map of the section.
 */
function OpportunityCard({ opportunity }: { opportunity: EarnOpportunity }) {
  const { t } = useTranslation();
  const { asset, availableBalance, highestRate, strategies, yearlyReward } = opportunity;
  const openAllocation = useOpenAllocation(asset, strategies);
  // The rate comes in percent and is formatted as a fraction: 5 goes in as 0.05.
  const rate = usePercentFormatter()(highestRate / 100);
  const decimals = getNumberOfDecimalsBasedOnAssetTicker(asset);
  const amount = useAssetFormatter(asset, { decimals, isOwn: true })(availableBalance);
  const reward = useQuoteAssetFormatter({ isOwn: true })(yearlyReward);
  return (
    <OpportunityCardWrapper onPress={openAllocation}>
      <Card fullHeight gap={4}>
        <TradeAssetIcon asset={asset} assetClass="currency" size="lg" />
        <Layout gap={1}>
          <Text type="label2">{t('EARN.OPPORTUNITIES.CARD_TITLE', { amount: reward })}</Text>
          <Text tone="neutral" type="body3">
            {t('EARN.OPPORTUNITIES.CARD_BODY', { amount })}
          </Text>
          <Text tone="positive" type="label3">
            {t('EARN.OPPORTUNITIES.CARD_RATE', { rate })}
          </Text>
        </Layout>
      </Card>
    </OpportunityCardWrapper>
  );
}

/** What the idle holdings could earn; nothing where they couldn't. */
export function EarnOpportunities() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { opportunities } = useEarnOpportunities();
  const { isEnabled: isMultipleAssetStakingEnabled } = useIsMultipleAssetStakingEnabled();
  // Must stay below the hooks, as React needs the same ones on each render. The link further down
  // asks for more than one opportunity besides its gate.
  if (opportunities.length === 0) return null;
  return (
    <Layout spacingBottom={7} testID="EarnOpportunities">
      <SectionHeader spacingHorizontal={5} title={t('EARN.OPPORTUNITIES.TITLE')} />
      <Carousel
        fullHeight
        gap={3}
        pageWidth={CARD_WIDTH}
        showPagination={false}
        spacingHorizontal={5}
      >
        {opportunities.map((opportunity) => (
          <OpportunityCard key={opportunity.asset} opportunity={opportunity} />
        ))}
      </Carousel>
      {isMultipleAssetStakingEnabled && opportunities.length > 1 && (
        <Layout spacingHorizontal={5}>
          <TextLink
            onPress={() => navigation.navigate('MultiAssetStaking')}
            text={t('EARN.OPPORTUNITIES.STAKE_SEVERAL')}
          />
        </Layout>
      )}
    </Layout>
  );
}
