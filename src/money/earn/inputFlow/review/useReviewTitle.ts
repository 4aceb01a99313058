/*
 * Gathers the facts for the review title from the flow, the formatters and the strategy's rates,
 * lets getReviewTitle choose the text, and translates it.
 */
import { isHybridStrategy } from '@frontend/earn-sdk';
import { useEarnFlow } from '../EarnFlowContext';
import { useTranslation } from '../texts';
import { useAmountTexts } from '../useAmountTexts';
import { getReviewTitle } from './reviewTitle';
import { useStrategyRates } from './useStrategyRates';

interface Args {
  nativeAmount: string | undefined;
  /** Formatted. */
  spendAmount?: string;
  isBuyAndEarn?: boolean;
  isConverting?: boolean;
}

export function useReviewTitle({ nativeAmount, ...facts }: Args): string {
  const { t } = useTranslation();
  const { asset, derivedMode, strategy } = useEarnFlow();
  const { formatBare, formatInDisplay } = useAmountTexts(asset);
  const title = getReviewTitle({
    ...facts,
    asset,
    derivedMode,
    amount: formatBare(nativeAmount),
    amountInDisplay: formatInDisplay(nativeAmount),
    apr: useStrategyRates(strategy).usual,
    isBtcVault: isHybridStrategy(strategy) && asset === 'BTC',
  });
  // With neither a derived mode nor buying first, there is no title, and the caller gets an empty
  // string.
  return title ? t(title.key, title.values) : '';
}
