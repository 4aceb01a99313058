/*
 * Offers shortcuts for a quarter, a half, three quarters or all of an amount. A press multiplies
 * the share with `maxAmount` and hands the result on as text.
 */
import { KeyboardOptions } from '@frontend/amount-input';
import { toPlainText } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { useTranslation } from '../texts';

/** The largest first; their texts count from the smallest. */
const OPTIONS = [
  { value: 1, labelKey: 'COMMON.MAX' },
  { value: 0.75, labelKey: 'EARN_INPUT_FLOW.INPUT_OPTIONS.2' },
  { value: 0.5, labelKey: 'EARN_INPUT_FLOW.INPUT_OPTIONS.1' },
  { value: 0.25, labelKey: 'EARN_INPUT_FLOW.INPUT_OPTIONS.0' },
] as const;

interface Props {
  /**
   * Left out it counts as 0, and at 0 all the options are disabled.
   */
  maxAmount?: number;
  /**
   * Gets the product uncut, such as "6" for 0.75 of 8, so trimming to the asset's decimals is up
   * to the caller.
   */
  onAmountChange: (amount: string) => void;
}

/** Shares of all there is. */
export function EarnKeyboardOptions({ maxAmount = 0, onAmountChange }: Props) {
  const { t } = useTranslation();
  return (
    <KeyboardOptions
      isCompact
      onPress={(share: number) => onAmountChange(toPlainText(Decimal.mul(maxAmount, share)) ?? '')}
      options={OPTIONS.map(({ value, labelKey }) => ({
        value,
        label: t(labelKey),
        disabled: maxAmount === 0,
      }))}
    />
  );
}
