/*
 * Offers amounts to tap on for the trade in the form, and marks the one that equals the amount now
 * entered. The options are built from the trade, then given their selected, disabled and loading
 * state from the form's limits and the current feedback entry. A tap goes through
 * useKeyboardOptionsOnPress, which writes the amount to the spend side.
 */
import { usePercentFormatter } from '@frontend/formatting-core';
import { useAutoConvertFormatter } from '../../../../markets/markets';
import { useAmountFeedback } from '../amountFeedback/AmountFeedback';
import { fundingTypeOf } from '../form/trade';
import type { DefineForm } from '../form/useDefineForm';
import { getQuickBuyAmounts } from '../quickBuyAmounts';
import { useTranslation } from '../texts';
import { QuickAmountOptions } from './QuickAmountOptions';
import {
  amountOfOption,
  type TradeOptionValue,
  useKeyboardOptionsOnPress,
} from './useKeyboardOptionsOnPress';

const FRACTIONS = [0.75, 0.5, 0.25];
/** With "Max", as many as fit the narrowest screen. */
const PRESET_COUNT = 3;

/** The largest first: round sums for a buy in a common currency, else parts of what there is. */
function useOptions({ trade }: DefineForm): { label: string; value: TradeOptionValue }[] {
  const { t } = useTranslation();
  const formatAmount = useAutoConvertFormatter(trade.spendAsset, { decimals: 'exact' });
  const formatPercent = usePercentFormatter({ decimals: 'none' });
  const presets = trade.tradeType === 'buy' ? getQuickBuyAmounts(trade.spendAsset) : undefined;
  const option = (type: TradeOptionValue['type'], amount: number, label: string) => ({
    label,
    value: { type, amount },
  });
  // Max is the fraction 1. Without presets, as in a sell, the list falls back to FRACTIONS: Max,
  // 75%, 50%, 25%.
  return [
    option('fraction', 1, t('COMMON.MAX')),
    ...(presets?.slice(0, PRESET_COUNT).map((sum) => option('absolute', sum, formatAmount(sum))) ??
      FRACTIONS.map((part) => option('fraction', part, formatPercent(part)))),
  ];
}

export function QuickAmounts({ form }: { form: DefineForm }) {
  const { trade, limits, amount, schedule, isTradingEnabled } = form;
  const { maxAmount, decimals } = limits;
  const { entry } = useAmountFeedback();
  const offered = useOptions(form);
  const onPress = useKeyboardOptionsOnPress({
    inputDecimals: decimals.spend,
    isTradingEnabled,
    maxAmount,
    onFail: form.shake.runFailAnimation,
    onPress: () => schedule.setPriceFocused(false),
    orderType: trade.scheduledOrderType,
    paymentMethodType: fundingTypeOf(trade),
    setAmount: amount.spend,
    tradeType: trade.tradeType,
  });

  // Compares strings, computed by the same function that a tap uses. With a maximum of 200, the
  // 0.25 option gives "50" and is selected while "50" is entered on the spend side. If two options
  // give the same amount, the first wins. The "0" is needed because Decimal throws on an empty
  // string.
  const selectedIndex = offered.findIndex(
    ({ value }) =>
      entry.amountAsset === 'spend' &&
      amountOfOption(value, maxAmount || '0', decimals.spend) === entry.amount,
  );
  // An unknown maximum disables the fractions, which can't be computed without it. Round sums stay
  // enabled as long as the limits have bounds.
  const options = offered.map((option, index) => ({
    ...option,
    selected: index === selectedIndex,
    disabled:
      !isTradingEnabled || (!maxAmount && (option.value.type === 'fraction' || !limits.bounds)),
    skeleton: limits.isLoading,
  }));
  return <QuickAmountOptions onPress={onPress} options={options} />;
}
