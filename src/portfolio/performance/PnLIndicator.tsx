/*
 * Shows the unrealised return as an amount or a percentage and switches between them on a press.
 * The choice is kept in the preferences of the Redux store, so it applies wherever this indicator
 * is shown. Hidden balances override the choice without changing it, and it takes effect again
 * once they are visible.
 */
import { ArrowDownRight, ArrowTopRight } from '@frontend/design-system-icons';
import { Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, usePercentFormatter } from '@frontend/formatting-core';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import {
  PNLDisplayVariant,
  pnlDisplayVariantSelector,
  setPNLDisplayVariant,
} from '../../store/reducers/preferences';
import type { OverallPnl } from './overallPnl';
import { changeTrendEnum, getValueChangeTone, PriceChangeTrend } from './trend';

const { AMOUNT, PERCENTAGE } = PNLDisplayVariant;

/**
 * Shown beside a percentage only: that is formatted without a sign, while an amount carries its
 * own. Zero has no arrow.
 */
const ARROWS = {
  [PriceChangeTrend.POSITIVE]: <ArrowTopRight size="xs" tone="positive" />,
  [PriceChangeTrend.NEGATIVE]: <ArrowDownRight size="xs" tone="negative" />,
  [PriceChangeTrend.NEUTRAL]: undefined,
};

interface PnLIndicatorProps {
  pnl: OverallPnl;
  balancesHidden: boolean;
  isLoading: boolean;
  quoteAsset: string;
}

/** The unrealised return; a press switches between the amount and the percentage. */
export function PnLIndicator({ pnl, balancesHidden, isLoading, quoteAsset }: PnLIndicatorProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const variant = useSelector(pnlDisplayVariantSelector);
  const formatAmount = useAssetFormatter(quoteAsset, { sign: 'exceptZero' });
  const formatPercent = usePercentFormatter({ sign: 'never', smallNumber: 'truncate' });

  // An absent return counts as zero, which gives a neutral tone and no arrow.
  const { upnl = 0, upnlPercentage } = pnl;
  // An amount would tell what hidden balances are about.
  const isPercentage = balancesHidden || variant === PERCENTAGE;
  // Either the caller's data or the on-chain part of the return can be outstanding; until both are
  // there a skeleton stands in for the figure.
  const isBusy = isLoading || pnl.isLoading;

  // Disabled with hidden balances as well, since a press would change the stored choice while the
  // percentage stays on screen.
  return (
    <Touchable
      accessibilityHint={t('PORTFOLIO.UNREALIZED_RETURN.HINT')}
      disabled={isBusy || balancesHidden}
      hitSlop={12}
      onPress={() => dispatch(setPNLDisplayVariant(variant === PERCENTAGE ? AMOUNT : PERCENTAGE))}
    >
      <Layout horizontal align="center" gap={1}>
        {isPercentage && ARROWS[changeTrendEnum(upnl)]}
        <Text type="body2" tone={getValueChangeTone(upnl)} skeleton={isBusy} skeletonWidth={100}>
          {isPercentage ? formatPercent(upnlPercentage) : formatAmount(upnl)}
        </Text>
      </Layout>
    </Touchable>
  );
}
