/*
 * Lays two captioned figures side by side: the change of the balance and the unrealised return.
 * While the selection says that a finger is on the chart, the return goes away and the caption of
 * the change loses the name of its interval. Both figures get the same settings for hiding,
 * loading and the quote asset.
 */
import { useTap } from '@frontend/app-core';
import { useAppDimensions } from '@frontend/design-system-core';
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import { portfolioChartSelectedIntervalKeySelector } from '@frontend/portfolio-sdk';
import { useSelector } from 'react-redux';
import { getPerformanceIndicatorLabel } from '../../../markets/chart';
import { useTranslation } from '../texts';
import { BalanceChange } from './BalanceChange';
import type { BalanceSelection$ } from './balanceSelection';
import { Fade } from './Fade';
import { IndicatorLabel } from './IndicatorLabel';
import { PnLIndicator } from './PnLIndicator';

/** Of the window's width, in points: the margins, the arrow and the return beside the change. */
const RESERVED_WIDTH = 184;
/**
 * Divides what is left of the width into a maxLength for BalanceChange. At a width of 390 and a
 * font scale of 1 that is (390 - 184) / 7, about 29; a larger scale shrinks the width before the
 * reserve is taken off.
 */
const CHARACTER_WIDTH = 7;

interface PerformanceIndicatorsProps {
  balanceObservable$: BalanceSelection$;
  /**
   * Counts as hidden when left out, so a caller that forgets it gets a percentage from
   * PnLIndicator and no amount.
   */
  balancesHidden?: boolean;
  /** The one chosen for the portfolio's chart unless given. */
  intervalKey?: string;
  isLoading?: boolean;
  quoteAsset: string;
}

/** How the balance changed over the chart's interval, and what the holdings have brought in. */
export function PerformanceIndicatorsWithPNL({
  balanceObservable$,
  balancesHidden = true,
  intervalKey,
  isLoading = false,
  quoteAsset,
}: PerformanceIndicatorsProps) {
  const { t } = useTranslation();
  const portfolioIntervalKey = useSelector(portfolioChartSelectedIntervalKeySelector);
  // Only the flag is read here; the observable itself goes down to BalanceChange.
  const isScrubbing = useTap(balanceObservable$.isScrubbing);
  const { width, fontScale } = useAppDimensions();
  // An empty key falls back to the portfolio's one as well, which `??` would not do.
  const selectedKey = intervalKey || portfolioIntervalKey;
  const performanceIndicator = isScrubbing ? '' : getPerformanceIndicatorLabel(selectedKey, t);
  const shared = { balancesHidden, isLoading, quoteAsset };

  return (
    <Layout horizontal gap={5}>
      <Layout gap={1}>
        <IndicatorLabel
          label={t('PORTFOLIO.BALANCE_CHANGE', { performanceIndicator })}
          tooltipBody={t('PORTFOLIO.BALANCE_CHANGE.BODY')}
          tooltipTitle={t('PORTFOLIO.BALANCE_CHANGE.TITLE')}
        />
        <BalanceChange
          {...shared}
          balanceObservable$={balanceObservable$}
          intervalKey={selectedKey}
          maxLength={(width / fontScale - RESERVED_WIDTH) / CHARACTER_WIDTH}
        />
      </Layout>
      {!isScrubbing && (
        <Fade>
          <Layout gap={1}>
            <IndicatorLabel
              label={t('PORTFOLIO.UNREALIZED_RETURN.LABEL')}
              tooltipBody={t('PORTFOLIO.UNREALIZED_RETURN.BODY')}
              tooltipTitle={t('PORTFOLIO.UNREALIZED_RETURN')}
            />
            <PnLIndicator {...shared} />
          </Layout>
        </Fade>
      )}
    </Layout>
  );
}
