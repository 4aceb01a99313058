import {
  KeyboardOptions,
  type OnOptionPress,
  QuickAmountChips,
  type QuickAmountOption,
} from '@frontend/amount-input';
import { useIsTradeKitNumericKeyboardEnabled } from '../experiments';
import { useTranslation } from '../texts';

interface QuickAmountOptionsProps<Value> {
  /** The first option stands at the far end. */
  options: readonly QuickAmountOption<Value>[];
  onPress: OnOptionPress<Value>;
}

/** Amounts to tap on, in the form that suits the keypad of `AmountFrame`. */
export function QuickAmountOptions<Value>(props: QuickAmountOptionsProps<Value>) {
  const { t } = useTranslation();
  return useIsTradeKitNumericKeyboardEnabled() ? (
    <QuickAmountChips {...props} />
  ) : (
    <KeyboardOptions
      {...props}
      accessibilityHint={t('ACCESSIBILITY.TRADE_DEFINE_VIEW.QUICK_AMOUNT_HINT')}
      isCompact
    />
  );
}
