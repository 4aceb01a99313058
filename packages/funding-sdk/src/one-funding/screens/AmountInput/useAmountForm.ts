import { useLatestCallback } from '@frontend/hooks';
import Decimal from 'decimal.js';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { type Resolver, type ResolverResult, type UseFormReturn, useForm } from 'react-hook-form';
import { AmountFormatPreset, FundingMode } from '../../../core/constants';
import type { FundingSDKMethod } from '../../../core/types';
import { isFxSDKMethod } from '../../../core/utils';
import { useFundingSDKFormatAmountFn, useFundingSDKState } from '../../context';
import { useAssetInfoMap, useFiatFxMethodSecondaryCurrencyAndRate } from '../../data';
import { useAssetRateInDisplayCurrency } from '../shared';
import {
  type AmountConversion,
  type AmountFormValues,
  getAmountProblem,
  parseTyped,
  roundAmount,
  toInputAmount,
} from './amountRules';
import { useLastSuccessfulDepositPrefill } from './lastDeposit';
import { useIsNDVOnlyWithdrawalLimit } from './limitFlags';
import { useTranslation } from './texts';

type Form = UseFormReturn<AmountFormValues>;

const CENT_PLACES = 2;

export const EXACT_AMOUNT = AmountFormatPreset['$1,500 | 0.2002002 ETH'];

/** An error may be one no longer, once the limits or the rate have changed. */
export function useRevalidateOnResolverChange(
  { formState: { isDirty, isValid }, trigger }: Pick<Form, 'formState' | 'trigger'>,
  resolver: Resolver<AmountFormValues> | undefined,
): void {
  'use no memo';
  useEffect(() => {
    if (isDirty && !isValid && resolver) void trigger();
  }, [resolver, isDirty, isValid, trigger]);
}

/** For a customer who leaves the screen before submitting. It does not validate. */
export function useSetInputAmountToSDKState(
  { getValues }: Pick<Form, 'getValues'>,
  conversion: AmountConversion,
) {
  const [, setInputAmount] = useFundingSDKState('inputAmount', false);
  return useLatestCallback(
    () => void setInputAmount(toInputAmount(getValues(), conversion)?.toFixed()),
  );
}

function useAmountResolver(sdkMethod: FundingSDKMethod | undefined, conversion: AmountConversion) {
  const { t } = useTranslation();
  const formatAmountFn = useFundingSDKFormatAmountFn();
  const formatOwnAmountFn = useFundingSDKFormatAmountFn({ isOwn: true });
  const isUnverified = useIsNDVOnlyWithdrawalLimit() && sdkMethod?.mode === FundingMode.Withdraw;
  const { fromDisplayCurrencyToOriginalAsset, fundingDecimals } = conversion;
  const limits = sdkMethod?.calculatedLimits?.data;
  const asset = sdkMethod?.asset ?? '';
  return useCallback(
    (values: AmountFormValues): ResolverResult<AmountFormValues> => {
      const amount = toInputAmount(values, { fromDisplayCurrencyToOriginalAsset, fundingDecimals });
      const problem = getAmountProblem(amount, limits, fundingDecimals);
      if (!problem) return { values, errors: {} };
      if (problem.type === 'incomplete') return { values: {}, errors: { amount: problem } };
      const { type, bound } = problem;
      const key = type === 'aboveLimit' && isUnverified ? 'aboveUnverifiedLimit' : type;
      const format = type === 'aboveBalance' ? formatOwnAmountFn : formatAmountFn;
      const message = t(`OneFunding.AmountInput.Error.${key}`, {
        amount: format(bound, asset, EXACT_AMOUNT, 'formattedAmountWithAsset'),
        decimals: bound,
      });
      return { values: {}, errors: { amount: { type, message } } };
    },
    [
      fromDisplayCurrencyToOriginalAsset,
      fundingDecimals,
      limits,
      asset,
      isUnverified,
      formatAmountFn,
      formatOwnAmountFn,
      t,
    ],
  );
}

export function useAmountFormByConfig(
  sdkMethod: FundingSDKMethod | undefined,
  displayCurrency: string | undefined,
  rate: number | undefined,
) {
  'use no memo';
  const assetInfo = sdkMethod?.models.assetInfo;
  const displayInfo = useAssetInfoMap().data?.get(displayCurrency ?? '');
  const secondaryInfo = rate && displayCurrency !== sdkMethod?.asset ? displayInfo : undefined;
  const fromDisplayCurrencyToOriginalAsset = useCallback(
    (text: string) => (rate ? parseTyped(text)?.div(rate) : undefined),
    [rate],
  );
  const conversion = {
    fromDisplayCurrencyToOriginalAsset,
    fundingDecimals: assetInfo?.fundingDecimals ?? 0,
  };

  const resolver = useAmountResolver(sdkMethod, conversion);
  const form = useForm<AmountFormValues>({
    defaultValues: { amount: '', isUsingDisplayCurrency: false },
    resolver,
  });
  const { isDirty, isValid, isSubmitting } = form.formState;
  useRevalidateOnResolverChange(form, resolver);

  function setAmount(amount: string, worthOf?: string) {
    form.setValue('worthOf', worthOf);
    form.setValue('amount', amount, { shouldValidate: true, shouldDirty: true });
  }
  // An amount from before a change of network is judged as if it were typed anew.
  const [inputAmount, setInputAmount] = useFundingSDKState('inputAmount', false);
  const restore = useEffectEvent(() => {
    if (!inputAmount) return;
    setAmount(inputAmount);
    // The form may go again for an address before anything is typed.
    void setInputAmount(inputAmount);
  });
  useEffect(() => restore(), []);

  function setInCurrency(amount: string, isUsingDisplayCurrency: boolean, worthOf?: string) {
    form.setValue('isUsingDisplayCurrency', isUsingDisplayCurrency);
    setAmount(amount, worthOf);
  }

  /** The amount in the currency that is not being typed in. */
  function getCounterAmount(values: AmountFormValues): Decimal | undefined {
    if (values.worthOf !== undefined) return parseTyped(values.worthOf);
    const amount = toInputAmount(values, conversion);
    if (values.isUsingDisplayCurrency || !amount) return amount;
    // Down, so that the most that can be sent stays within its bound.
    const places = Math.min(secondaryInfo?.fundingDecimals ?? 0, CENT_PLACES);
    return roundAmount(amount.times(rate ?? 0), places, Decimal.ROUND_DOWN);
  }

  function toggleCurrency() {
    const values = form.getValues();
    const amount = getCounterAmount(values);
    const worthOf = values.worthOf === undefined ? values.amount : undefined;
    setInCurrency(amount?.gt(0) ? amount.toFixed() : '', !values.isUsingDisplayCurrency, worthOf);
  }

  const followRate = useEffectEvent((newest: number | undefined) => {
    const { worthOf: amount, isUsingDisplayCurrency } = form.getValues();
    if (amount === undefined || !newest) return;
    const typed = { amount, isUsingDisplayCurrency: !isUsingDisplayCurrency };
    setAmount(getCounterAmount(typed)?.toFixed() ?? '', amount);
  });
  useEffect(() => followRate(rate), [rate]);

  const limits = sdkMethod?.calculatedLimits?.data;
  useLastSuccessfulDepositPrefill({
    sdkMethod,
    getAmount: () => form.getValues('amount'),
    setAmount,
    isDirty,
    limitsReady: limits !== undefined,
    maxAmount: limits?.maxAmount,
    minAmount: limits?.minAmount,
  });

  return {
    ...conversion,
    control: form.control,
    getValues: form.getValues,
    handleSubmit: form.handleSubmit,
    isValid,
    isSubmitting,
    assetInfo,
    /** Of the display currency, while amounts can be converted to it. */
    secondaryInfo,
    rate,
    setAmount,
    setAmountInAsset: (amount: string) => setInCurrency(amount, false),
    getCounterAmount,
    toggleCurrency,
    setInputAmountToSDKState: useSetInputAmountToSDKState(form, conversion),
  };
}

/** The other currency is the customer's own, or that of the balance where money is converted. */
export function useAmountForm(sdkMethod: FundingSDKMethod | undefined) {
  const isFx = isFxSDKMethod(sdkMethod);
  const { displayCurrency, assetRateInDisplayCurrency } = useAssetRateInDisplayCurrency(
    isFx ? undefined : sdkMethod?.asset,
    sdkMethod?.assetClass,
    { isTypedIn: true },
  );
  const fx = useFiatFxMethodSecondaryCurrencyAndRate({ sdkMethod, enabled: isFx });
  return useAmountFormByConfig(
    sdkMethod,
    isFx ? fx.secondaryCurrency : displayCurrency,
    isFx ? fx.assetRateInSecondaryCurrency : assetRateInDisplayCurrency,
  );
}

export type AmountForm = ReturnType<typeof useAmountFormByConfig>;
