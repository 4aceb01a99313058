/*
 * Shows the unrealised return as an amount or as a percentage with an arrow, and a press stores
 * the other variant as the preference. PnLIndicator settles which of three faces is up, skeleton,
 * amount or percentage, and keys Fade by it, so a change of face fades and a new price does not.
 * Return reads the live figures itself, which keeps price ticks out of its parent.
 */
import { Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, usePercentFormatter } from '@frontend/formatting-core';
import { useDispatch, useSelector } from 'react-redux';
import {
  PNLDisplayVariant,
  pnlDisplayVariantSelector,
  setPNLDisplayVariant,
} from '../../../base/preferences';
import { useIsDexPortfolioDegraded, useOwnDexPortfolioSummary } from '../../../markets/balances';
import { PriceTrendArrow } from '../../../markets/markets';

import { useTranslation } from '../texts';
import { Fade } from './Fade';
import { getValueChangeTone } from './trend';
import { usePortfolioOverallPnl } from './usePortfolioOverallPnl';

const { AMOUNT, PERCENTAGE } = PNLDisplayVariant;

interface PnLIndicatorProps {
  balancesHidden: boolean;
  isLoading: boolean;
  quoteAsset: string;
}

/** The only part that a price tick renders again: whatever fades measures the page each time. */
function Return({ isPercentage, quoteAsset }: { isPercentage: boolean; quoteAsset: string }) {
  const formatAmount = useAssetFormatter(quoteAsset, { sign: 'exceptZero' });
  // Goes without a sign because the arrow beside a percentage already gives the direction; an
  // amount has no arrow and so carries its sign.
  const formatPercent = usePercentFormatter({
    sign: 'never',
    decimals: 'long',
    smallNumber: 'truncate',
  });
  const isDexPortfolioDegraded = useIsDexPortfolioDegraded();
  const { upnl = 0, upnlPercentage = 0 } = usePortfolioOverallPnl({ isDexPortfolioDegraded });
  const tone = getValueChangeTone(upnl);
  return (
    <Layout horizontal align="center" gap={1}>
      {isPercentage && <PriceTrendArrow tone={tone} size="xs" />}
      <Text type="body2" tone={tone}>
        {isPercentage ? formatPercent(upnlPercentage) : formatAmount(upnl)}
      </Text>
    </Layout>
  );
}

/** The unrealised return; a press switches between the amount and the percentage. */
export function PnLIndicator({ balancesHidden, isLoading, quoteAsset }: PnLIndicatorProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // Hidden balances override this preference without changing it: a stored AMOUNT shows as a
  // percentage, the press is disabled, and the amount is back once balances are shown.
  const variant = useSelector(pnlDisplayVariantSelector);
  const isOnChainLoading = useOwnDexPortfolioSummary().status === 'loading';
  // An amount would tell what hidden balances are about.
  const isPercentage = balancesHidden || variant === PERCENTAGE;
  // The on-chain summary counts too, since getOverallPnl gives no figures while that loads and
  // Return would show its zero defaults in their place.
  const isBusy = isLoading || isOnChainLoading;

  return (
    <Touchable
      accessibilityHint={t('PORTFOLIO.UNREALIZED_RETURN.HINT')}
      disabled={isBusy || balancesHidden}
      hitSlop={12}
      onPress={() => dispatch(setPNLDisplayVariant(variant === PERCENTAGE ? AMOUNT : PERCENTAGE))}
    >
      <Fade key={isBusy ? 'busy' : `${isPercentage}`}>
        {isBusy ? (
          <Text type="body2" skeleton skeletonWidth={100} />
        ) : (
          <Return isPercentage={isPercentage} quoteAsset={quoteAsset} />
        )}
      </Fade>
    </Touchable>
  );
}
