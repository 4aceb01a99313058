/*
 * Offers preset amounts beside the typed one and marks the preset that matches it. A hook derives
 * label, value and disabled state from the method's mode, its limits and, for deposits, the last
 * successful deposit. The component then adds the selection inside a watcher, so typing changes
 * which option is selected without deriving the presets again. A press hands the option's value to
 * the form as an amount in the asset, so nothing is marked while the display currency is typed in.
 */
import Decimal from 'decimal.js';
import { AmountFormatPreset, FundingMode } from '../../../core/constants';
import type { FundingSDKMethod } from '../../../core/types';
import { formatPercentage, stringifyNumber } from '../../../core/utils';
import {
  useFundingSDKContext,
  useFundingSDKFormatAmountFn,
  useOneFundingDepComponents,
} from '../../context';
import { AmountWatchingComponent } from './amountFields';
import { calculateReturningUserAmounts, NEW_USER_AMOUNTS } from './amountPresets';
import { roundAmount } from './amountRules';
import { useLastSuccessfulDeposit } from './lastDeposit';
import { useTranslation } from './texts';
import type { AmountForm } from './useAmountForm';

const SHARES = [25, 50, 75, 100] as const;

/** Shares of what can be withdrawn, or round sums near the last deposit. */
function useQuickAmounts({ mode, asset, models, calculatedLimits }: FundingSDKMethod) {
  const { t } = useTranslation();
  const { sdkConfig } = useFundingSDKContext();
  const formatAmountFn = useFundingSDKFormatAmountFn();
  const { minAmount = 0, maxAmount, maxAmountPresets } = calculatedLimits?.data ?? {};
  const defaults = mode === FundingMode.Deposit ? NEW_USER_AMOUNTS[asset] : undefined;
  // An undefined argument turns the request off, which is the case for withdrawals and for assets
  // without defaults, while the hook is still called on each render.
  const { lastDepositAmount, isLoading } = useLastSuccessfulDeposit(defaults && asset);

  if (mode === FundingMode.Withdraw) {
    const { fundingDecimals, display_decimals: shortDecimals = fundingDecimals } = models.assetInfo;
    return SHARES.map((share) => {
      const isAll = share === 100;
      // Max keeps the full funding precision, so that no remainder is cut off beyond it. The other
      // shares use the shorter display precision, though never more places than the asset can be
      // funded with.
      const places = isAll ? fundingDecimals : Math.min(shortDecimals, fundingDecimals);
      // A share without a preset counts as zero, and zero is disabled below even where there is no
      // minimum.
      const preset = new Decimal(maxAmountPresets?.[`preset${share}`] ?? 0);
      // Rounding down keeps the option from exceeding its share: 12.349 at two places gives 12.34,
      // where the default rounding would give 12.35.
      const amount = roundAmount(preset, places, Decimal.ROUND_DOWN);
      return {
        label: isAll ? t('COMMON.MAX') : formatPercentage(share, sdkConfig),
        value: amount.toFixed(),
        disabled: amount.isZero() || amount.lt(minAmount),
      };
    });
  }
  if (!defaults) return [];
  const amounts = lastDepositAmount
    ? calculateReturningUserAmounts(lastDepositAmount, defaults, maxAmount, minAmount)
    : defaults;
  const preset = AmountFormatPreset['$1,500 | 0.2002 ETH'];
  // Amounts come from high to low and are shown rising. The spread matters because reverse() works
  // in place and would otherwise turn the shared defaults around at every render. Without a
  // maximum, an amount is compared with itself and so passes the upper check.
  return [...amounts].reverse().map((amount) => ({
    label: formatAmountFn(amount, asset, preset, 'formattedAmountWithAsset'),
    value: stringifyNumber(amount),
    disabled: isLoading || amount < minAmount || amount > (maxAmount ?? amount),
  }));
}

export function QuickAmounts({
  form,
  sdkMethod,
}: {
  form: AmountForm;
  sdkMethod: FundingSDKMethod;
}) {
  const { QuickAmountButtons } = useOneFundingDepComponents();
  const options = useQuickAmounts(sdkMethod);
  if (options.length === 0) return null;
  return (
    <AmountWatchingComponent form={form}>
      {({ amount, isUsingDisplayCurrency }) => (
        <QuickAmountButtons
          onPress={form.setAmountInAsset}
          options={options.map((option) => ({
            ...option,
            selected: !option.disabled && !isUsingDisplayCurrency && option.value === amount,
          }))}
        />
      )}
    </AmountWatchingComponent>
  );
}
