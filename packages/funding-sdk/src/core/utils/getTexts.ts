/*
 * Produces the customer's texts for one funding method: name, description, fees, limits,
 * processing time and tags. `getTexts` returns an object of getters over its inputs, so no text is
 * worked out before it is read, and none is cached. Names and descriptions try a translation or a
 * parsed bank name first and fall back step by step to plainer wording. Some getters build on
 * others through `this`, as the fee tag does with the fee equation.
 */
import { getLocalizedCurrencyName } from '@frontend/formatting-core/core';
import type { MethodConfig } from '../constants';
import type { FundingFlowKey } from '../constants/fundingFlowKey';
import type { FundingMode } from '../constants/fundingMode';
import { ASSETS } from '../constants/general';
import type { FundingMethodCategory } from '../constants/methodKinds';
import { METHOD_NAMES } from '../constants/methodNames';
import type {
  FormatAmountFn,
  FundingAssetInfo,
  FundingCalculatedRollingLimits,
  FundingMethodModel,
  FundingMethodTexts,
  FundingRollingLimits,
  FundingSDKConfig,
  FundingSDKPublicState,
  FxBaseCurrencyOptions,
  TranslateExists,
  TranslateFn,
} from '../types';
import { getFxBaseCurrency, normalizeOneFundingAssetName } from './assetNames';
import { getNetworkProcessingTime } from './getNetworkProcessingTime';
import { getProcessingTime } from './methodClassification';
import { getFeeEquation, getMaxFee, getMethodFees } from './methodFees';
import {
  getDescriptionI18nKeySelector,
  getDisplayNameI18nKey,
  getGeneralDescriptionI18nKey,
  METHOD_TEXT_PREFIX,
  type MethodTranslationVariables,
} from './methodNameKeys';
import { getMinRollingTag, getTagsArray } from './methodTags';
import { getConfirmationTime, getMethodNetworkName } from './networkInfo';
import { presetFor } from './numbers/amountFormat';
import { parseFundingMethodName } from './parseFundingMethodName';
import { v1Helpers } from './v1Helpers';
import { getMin, parseNumber, toTextValues } from './values';

/**
 * The limits may be supplied as getters, so reading a field here can set off a calculation; take
 * them only where they are needed.
 */
export interface MethodTextsInputs {
  methodModel: FundingMethodModel;
  methodConfig?: MethodConfig;
  assetInfo: Pick<FundingAssetInfo, 'isFiat' | 'name'>;
  mode: FundingMode;
  asset: string;
  methodName: string;
  flowKey: FundingFlowKey;
  category?: FundingMethodCategory;
  minAmount?: number;
  maxAmount?: number;
  rolling?: FundingCalculatedRollingLimits;
  userInputs?: FundingSDKPublicState;
  sdkConfig: FundingSDKConfig;
  canUseApplePay?: boolean;
  canUseGooglePay?: boolean;
  fxBaseCurrencyOptions?: FxBaseCurrencyOptions;
  /** What one unit of the asset is worth in dollars, where its limits are in dollars. */
  dollarRate?: number;
  translateFn: TranslateFn;
  translateExists: TranslateExists;
  formatAmountFn: FormatAmountFn;
}

/**
 * The result serves twice: the key helpers choose a translation key from it, and `translate` fills
 * the chosen text with it.
 */
export function getMethodTranslationVariables(
  inputs: MethodTextsInputs,
): MethodTranslationVariables {
  const {
    mode,
    asset,
    assetInfo,
    flowKey,
    methodModel,
    sdkConfig,
    canUseApplePay,
    canUseGooglePay,
  } = inputs;
  // A fiat currency is named in the configured locale, a coin by its own name or else its code.
  // For flows other than `WalletPayDeposit` the two wallet flags are absent, not false.
  return {
    mode,
    asset,
    isFiat: assetInfo.isFiat,
    flowKey,
    methodName: v1Helpers.getMethodName(methodModel),
    networkName: getMethodNetworkName(methodModel),
    currencyName: assetInfo.isFiat
      ? getLocalizedCurrencyName(sdkConfig.locale, normalizeOneFundingAssetName(asset))
      : (assetInfo.name ?? asset),
    ...(flowKey === 'WalletPayDeposit' && { canUseApplePay, canUseGooglePay }),
  };
}

/** The bank and the rail of a plain bank transfer, from whichever of its names tells more. */
function parseBankTransfer({ flowKey, methodModel }: MethodTextsInputs) {
  // Other flows get undefined, which makes the name and description skip their bank steps.
  if (flowKey !== 'StandardFiatDeposit' && flowKey !== 'StandardFiatWithdrawal') return undefined;
  const name = v1Helpers.getMethodName(methodModel);
  // The display field wins unless it is empty or merely repeats part of a name that has a bracket.
  // For the name "Bank (Wire)" shown as "Bank", the full name is parsed.
  const shown = v1Helpers.getMethodNameDisplayField(methodModel);
  return parseFundingMethodName(
    !shown || (name.includes(shown) && name.includes('(')) ? name : shown,
  );
}

/** Other units, ranges and whole phrases stay in the backend's own words. */
function translateConfirmationTime(
  time: string,
  { methodModel, sdkConfig, translateFn: t }: MethodTextsInputs,
) {
  // After this phrase, only a single number is reformatted, with optional symbols before it and an
  // optional minute unit after it. "~14 min" qualifies; "10-20 minutes" and "2 hours" do not,
  // because the parser would take just their first number.
  if (/^near-instant$/i.test(time)) return t('Common.ProcessingTime.NearInstant');
  return /^[^\p{L}\d]*\d+( min(ute)?s?)?$/u.test(time)
    ? getNetworkProcessingTime(methodModel, sdkConfig.locale).formattedNetworkProcessingTime
    : time;
}

/** What the method itself allows, whatever the account's limits are. */
function getOwnLimits({ methodModel, rolling }: MethodTextsInputs): FundingRollingLimits {
  const own = rolling?.details.remainingFromMethod;
  // The fixed maximum and the remaining `other` limit are merged into the lesser: 500 and 300 give
  // 300. Period 0 marks it as belonging to no rolling period, and the other periods are kept from
  // `own`.
  const value = getMin([parseNumber(methodModel.limits?.maximum), own?.other?.value]);
  return { ...own, other: value === undefined ? undefined : { value, periodHours: 0 } };
}

/** Each member is worked out when it is read: most methods of a list are never shown. */
export function getTexts(inputs: MethodTextsInputs): FundingMethodTexts {
  const { methodModel, mode, asset, flowKey, sdkConfig, translateFn: t, translateExists } = inputs;
  const { isFiat } = inputs.assetInfo;

  // The asset can be swapped because `remainingRollingTag` may have to write an account's limit in
  // dollars.
  const formatterFor =
    (purpose: Parameters<typeof presetFor>[0], inAsset = asset) =>
    (amount: number) =>
      inputs.formatAmountFn(
        amount,
        inAsset,
        presetFor(purpose, sdkConfig.platform, isFiat),
        'formattedAmountWithAsset',
      );
  const formatMaximum = formatterFor('maximumTag');
  const formatFee = formatterFor('feeTag');
  // A missing key is returned without calling `t`, so the `||` chains below move on to their next
  // candidate.
  const translate = (key: string | undefined) =>
    key && t(key, toTextValues(getMethodTranslationVariables(inputs)));

  return {
    get displayName() {
      const rail = parseBankTransfer(inputs)?.transferMethod;
      // A rail that starts with these words, in any case, gets the generic translated name before
      // any key for the method is tried.
      if (rail && /^bank transfer\b/i.test(rail))
        return t(`${METHOD_TEXT_PREFIX}.DisplayName.BankTransfer`);
      // `||` rather than `??`, so an empty text falls through too; the last resort is an empty
      // string.
      return (
        translate(getDisplayNameI18nKey(getMethodTranslationVariables(inputs))) ||
        rail ||
        v1Helpers.getMethodNameDisplayField(methodModel) ||
        v1Helpers.getMethodName(methodModel) ||
        ''
      );
    },
    get description() {
      // The bank ranks below the flow's own description but above the general one. If its sentence
      // has no translation, the bare bank name is used.
      const bank = parseBankTransfer(inputs)?.name;
      return (
        translate(getDescriptionI18nKeySelector(flowKey, methodModel)) ||
        (bank &&
          (t(`${METHOD_TEXT_PREFIX}.ViaManualTransferBankName`, { manualTransferBankName: bank }) ||
            bank)) ||
        translate(
          getGeneralDescriptionI18nKey(getMethodTranslationVariables(inputs), translateExists),
        ) ||
        undefined
      );
    },
    get feeEquation() {
      return getFeeEquation({ methodModel, sdkConfig, zeroFeeText: '', formatter: formatFee });
    },
    get feeEquationTag() {
      // This method has a fixed wording, whatever fee its record holds.
      if (inputs.methodName === METHOD_NAMES.MONEYGRAM) return t('Common.Fees.FeeAndTaxesApply');
      const equation = this.feeEquation;
      // A record of the newer API would say nothing of a fee in per cent.
      if (!equation && isFiat && v1Helpers.isMethodV1(methodModel)) return undefined;
      // Reached by coins and by fiat records of the newer API, for which a missing equation does
      // mean no fee.
      if (!equation) return t('Common.Fees.NoFee');
      const maxFee = getMaxFee({ methodModel, formatter: formatFee });
      return maxFee
        ? t('Common.Fees.EquationFeeWithMax', { equation, maxFee })
        : t('Common.Fees.EquationFee', { equation });
    },
    get firstDepositFreeTag() {
      // The discount must cover the whole fixed fee: with a fee of 5, a discount of 5 is free and
      // 3 is not. A missing discount counts as 0, and any percentage fee rules the tag out.
      const {
        isFirstTransactionFree,
        feeHolidayDiscount = 0,
        feeFixed,
        feePercentage,
      } = getMethodFees(methodModel);
      // A discount is a sum, which a fee in per cent can exceed.
      const isFree = isFirstTransactionFree && !feePercentage && feeHolidayDiscount >= feeFixed;
      return mode === 'deposit' && isFree ? t('InfoItems.FirstDepositFree') : undefined;
    },
    get minAmountTag() {
      // A minimum of 0 reads the same as none, while a maximum of 0 is still shown, because that
      // getter tests for undefined only.
      const { minAmount } = inputs;
      return minAmount
        ? t('Common.Limits.XAmountMinimum', { amount: formatterFor('minimumTag')(minAmount) })
        : t('Common.Limits.NoMinimum');
    },
    get maxAmountTag() {
      const { maxAmount } = inputs;
      return maxAmount === undefined
        ? undefined
        : t('Common.Limits.UpToXAmount', { amount: formatMaximum(maxAmount) });
    },
    get maxRollingTag() {
      return getMinRollingTag({
        rollingLimits: inputs.rolling?.details.maxRollingFromMethod,
        t,
        formatter: formatMaximum,
      })?.text;
    },
    get remainingRollingTag() {
      // Leaving out `inAsset` selects the method's own asset through the default in
      // `formatterFor`.
      const ofAccount = (rollingLimits: FundingRollingLimits | undefined, inAsset?: string) =>
        getMinRollingTag({ rollingLimits, t, formatter: formatterFor('maximumTag', inAsset) });
      // An asset that is itself dollars needs no conversion, so it takes the plain `remaining`
      // limits and a rate of 1.
      const isHeldInDollars =
        asset !== ASSETS.USD &&
        getFxBaseCurrency(asset, inputs.fxBaseCurrencyOptions) === ASSETS.USD;
      // The account's limit may be in dollars, the method's own is in its currency: the lesser applies.
      const account = isHeldInDollars
        ? ofAccount(inputs.rolling?.remainingInUSD, ASSETS.USD)
        : ofAccount(inputs.rolling?.remaining);
      const own = getMinRollingTag({
        rollingLimits: getOwnLimits(inputs),
        t,
        formatter: formatMaximum,
      });
      // Brings the method's limit into the account's currency for the comparison only; the text
      // keeps its own currency. At a rate of 1.5, a method limit of 100 counts as 150, so an
      // account limit of 120 dollars is shown. The method's limit wins if the account has none or
      // the rate is unknown; a tie goes to the account.
      const rate = isHeldInDollars ? inputs.dollarRate : 1;
      const isOwnLess = own && (!account || rate === undefined || own.value * rate < account.value);
      return (isOwnLess ? own : account)?.text;
    },
    get processingTime() {
      // The spread reads every input, so limits given as getters are calculated here.
      const time = getProcessingTime({ ...inputs, userInputs: inputs.userInputs ?? {} });
      // The time may be a translation key, which is tried before it is treated as wording.
      if (time && translateExists(time)) return t(time);
      // Reformatting reads the time again from the method's record, so it is right only when that
      // is where the time came from; any other time is shown as written.
      return time && time === getConfirmationTime(methodModel)
        ? translateConfirmationTime(time, inputs)
        : time;
    },
    get tagsArr() {
      // Passed uncopied, so that a tag works out only the texts it reads. Reading `tagsArr` from
      // it would recurse without end.
      return getTagsArray({ ...inputs, isFiat, texts: this });
    },
  };
}
