import { Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, usePercentFormatter } from '@frontend/formatting-core';
import { useDispatch, useSelector } from 'react-redux';
import {
  PNLDisplayVariant,
  pnlDisplayVariantSelector,
  setPNLDisplayVariant,
} from '../../../base/preferences';
import { useIsDexPortfolioDegraded } from '../../../markets/balances';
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

/** The unrealised return; a press switches between the amount and the percentage. */
export function PnLIndicator({ balancesHidden, isLoading, quoteAsset }: PnLIndicatorProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const variant = useSelector(pnlDisplayVariantSelector);
  const formatAmount = useAssetFormatter(quoteAsset, { sign: 'exceptZero' });
  const formatPercent = usePercentFormatter({
    sign: 'never',
    decimals: 'long',
    smallNumber: 'truncate',
  });

  const pnl = usePortfolioOverallPnl({ isDexPortfolioDegraded: useIsDexPortfolioDegraded() });
  const { upnl = 0, upnlPercentage = 0 } = pnl;
  const tone = getValueChangeTone(upnl);
  // An amount would tell what hidden balances are about.
  const isPercentage = balancesHidden || variant === PERCENTAGE;
  const isBusy = isLoading || pnl.isLoading || pnl.hasError;

  return (
    <Touchable
      accessibilityHint={t('PORTFOLIO.UNREALIZED_RETURN.HINT')}
      disabled={isBusy || balancesHidden}
      hitSlop={12}
      onPress={() => dispatch(setPNLDisplayVariant(variant === PERCENTAGE ? AMOUNT : PERCENTAGE))}
    >
      <Layout horizontal align="center" gap={1}>
        {isPercentage && <PriceTrendArrow tone={tone} size="xs" />}
        <Fade key={isBusy ? 'busy' : `${isPercentage}`}>
          <Text type="body2" tone={tone} skeleton={isBusy} skeletonWidth={100}>
            {isPercentage ? formatPercent(upnlPercentage) : formatAmount(upnl)}
          </Text>
        </Fade>
      </Layout>
    </Touchable>
  );
}
