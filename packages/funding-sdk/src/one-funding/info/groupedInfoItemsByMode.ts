/*
 * Builds the rows that a funding screen lists for the selected method. The exported function
 * merges the display settings into the source and hands it to the one builder that the mode names.
 * Builders never alter that source: to show a row in another asset or with another formatter, they
 * pass on a changed copy. A row whose amount is pending stays in place without a value, while a
 * row that does not apply is dropped.
 */
import Decimal from 'decimal.js';
import type { FundingSDKInfoItemGroupingMode } from '../../core/constants';
import type {
  FormatAmountFn,
  FundingSDKAsset,
  FundingSDKConfig,
  FundingSDKGroupedInfoItems,
  FundingSDKInfoItem,
  FundingSDKInfoItemGroup,
  FundingSDKMethod,
  InfoItemsOptions,
  TranslateFn,
} from '../../core/types';
import { isGroupsWithItems } from '../../core/utils/groupedListItems';
import { getActiveFeeCaptionLabel } from '../../core/utils/infoItems/feeCaption';
import {
  type AmountDisplay,
  createSDKInfoAssetAmount,
  getAmountDisplay,
} from '../../core/utils/infoItems/infoAssetAmount';
import {
  getPortfolioWideHoldsInfoItems,
  getTotalBalanceItem,
  getWithdrawableAvailableNowDiffReasonText,
  getWithdrawalTransactionLimitGroupedInfoItems,
} from '../../core/utils/infoItems/withdrawalItems';
import { buildFeeValue } from './feeValue';
import { getBuilders } from './flowBuilders';

export interface InfoItemsSource extends InfoItemsOptions {
  selectedSDKAsset?: FundingSDKAsset;
  selectedSDKMethod?: FundingSDKMethod;
  sdkConfig: FundingSDKConfig;
  translateFn: TranslateFn;
  formatAmountFn: FormatAmountFn;
}

/**
 * The source once the method is known to be present and the display settings are merged in, so the
 * builders need not check for either.
 */
type Source = InfoItemsSource & AmountDisplay & { selectedSDKMethod: FundingSDKMethod };

/**
 * Accepts false and undefined so that a condition can stand in the list of rows itself. The order
 * of the arguments is the order on screen.
 */
const toGroup = (
  ...items: (FundingSDKInfoItem | false | undefined)[]
): FundingSDKInfoItemGroup => ({
  groupTitle: '',
  items: items.filter((item) => item !== false && item !== undefined),
});

/**
 * An undefined amount gives a row with a label and no value; zero is an amount like any other.
 */
const amountRow = (
  source: Source,
  key: string,
  amount: number | string | undefined,
  isLoading?: boolean,
): FundingSDKInfoItem => ({
  label: source.translateFn(key),
  value: amount === undefined ? undefined : createSDKInfoAssetAmount({ ...source, amount }),
  isLoading,
});

/** Of money that is converted on its way: what the balance gains or loses, in its own currency. */
function getBalanceRow(source: Source): FundingSDKInfoItem | undefined {
  const { mode, calculatedFeesFx } = source.selectedSDKMethod;
  // No `calculatedFeesFx` means no conversion, and so no row. If it is there but its data is not,
  // the row shows without a value.
  if (!calculatedFeesFx) return undefined;
  const { data: fees, isLoading } = calculatedFeesFx;
  const { fxBaseAsset: asset = '' } = fees ?? {};
  // Both assets are replaced, so that the amount is neither read nor shown in the currency of the
  // payment.
  const balance = { ...source, asset, assetToShow: asset };
  // The balance gains what is left after the fee on a deposit, and loses the amount with the fee
  // included on a withdrawal.
  return mode === 'deposit'
    ? amountRow(balance, 'InfoItems.Overview.ToBalance', fees?.netAmount, isLoading)
    : amountRow(balance, 'InfoItems.Overview.FromBalance', fees?.totalAmount, isLoading);
}

/** What is sent, less the fee, is what arrives. All three come from one calculation. */
function getOverview(source: Source): FundingSDKInfoItemGroup {
  const { selectedSDKMethod: sdkMethod, translateFn: t } = source;
  // A method without calculated fees counts as loading. With them, a withdrawal of 0.5 BTC at a
  // fee of 0.0001 shows 0.5 received, 0.0001 as the fee and 0.5001 in total.
  const { data: fees, isLoading = true } = sdkMethod.calculatedFees ?? {};
  const network = sdkMethod.crypto?.networkName;
  const isDeposit = sdkMethod.mode === 'deposit';
  // A crypto withdrawal is the one case worded for a recipient; deposits and fiat withdrawals say
  // "you".
  const isOwnAccount = isDeposit || sdkMethod.models.assetInfo.isFiat;
  // Nobody receives a currency that is converted as it comes in: the last row says what they get.
  const isReceivedAsSent = !(isDeposit && sdkMethod.calculatedFeesFx);
  return toGroup(
    {
      label: t(network ? 'InfoItems.Overview.Network' : 'InfoItems.Overview.Method'),
      value: network ?? sdkMethod.texts.displayName,
    },
    sdkMethod.texts.processingTime !== undefined && {
      label: t('Deposit.FlatDepositBankDetails.ProcessingTime'),
      value: sdkMethod.texts.processingTime,
      separatorAfter: true,
    },
    isReceivedAsSent &&
      amountRow(
        source,
        isOwnAccount ? 'InfoItems.Overview.YouReceive' : 'InfoItems.Overview.RecipientReceives',
        fees?.netAmount,
        isLoading,
      ),
    {
      label: getActiveFeeCaptionLabel({
        ...source,
        sdkMethod,
        t,
        appliedFeeCapType: fees?.feeDetails.appliedFeeCapType,
      }),
      value: buildFeeValue({ ...source, sdkMethod }),
      isLoading,
    },
    amountRow(source, 'InfoItems.Overview.Total', fees?.totalAmount, isLoading),
    getBalanceRow(source),
  );
}

/** From the balance down to what can be withdrawn now. */
function getWithdrawable(source: Source): FundingSDKInfoItemGroup {
  const { selectedSDKAsset, selectedSDKMethod: sdkMethod, holds, translateFn: t } = source;
  const { availableToWithdraw, availableNow } = sdkMethod.withdrawal ?? {};
  // The balance, the holds and the available amounts use the formatter for own amounts where one
  // is given. The limits below are built from the unchanged source.
  const { formatOwnAmountFn = source.formatAmountFn } = source;
  const own = { ...source, formatAmountFn: formatOwnAmountFn };
  const holdRows = getPortfolioWideHoldsInfoItems({ ...own, holds });
  // Summed as decimals, since adding 0.1 and 0.2 as plain numbers gives 0.30000000000000004. The
  // leading 0 is there because `Decimal.sum` needs an argument even when there are no holds.
  const held = Decimal.sum(0, ...(holds?.details ?? []).map(({ amount = 0 }) => amount));
  const limits = getWithdrawalTransactionLimitGroupedInfoItems(source);
  const children = limits.length > 0 ? limits : undefined;
  // The limits hang under the last of the available amounts. With 900 to withdraw and 300
  // available now, they go under a separate row for 300; with equal amounts that row is left out
  // and they go under the first. While neither amount is known the two are equal, so only the
  // first row shows.
  const isCapped = availableNow !== availableToWithdraw;

  return toGroup(
    selectedSDKAsset && getTotalBalanceItem({ ...own, selectedSDKAsset }),
    {
      ...amountRow(
        own,
        'InfoItems.WithdrawalInitial.AvailableToWithdraw',
        availableToWithdraw,
        sdkMethod.calculatedLimits?.isLoading ?? true,
      ),
      children: isCapped ? undefined : children,
    },
    holdRows.length > 0 && {
      ...amountRow(own, 'InfoItems.WithdrawalInitial.PortfolioWideHolds', held.toFixed()),
      children: [toGroup(...holdRows)],
    },
    isCapped && {
      ...amountRow(own, 'InfoItems.WithdrawalInitial.AvailableNow', availableNow),
      secondaryLabel: getWithdrawableAvailableNowDiffReasonText(sdkMethod, t, true),
      children,
    },
  );
}

/**
 * A record over the whole mode type, so that a mode added there fails to compile until it has a
 * builder here.
 */
const GROUPS: Record<
  FundingSDKInfoItemGroupingMode,
  (source: Source) => FundingSDKInfoItemGroup | undefined
> = {
  // A flow without bank info gives undefined, which the filter at the end removes.
  DepositBankDetails: (source) =>
    getBuilders(source.selectedSDKMethod.flowKey).getBankInfo?.(source),
  DepositDetails: (source) => getBuilders(source.selectedSDKMethod.flowKey).getDetailsInfo(source),
  DepositConfirmationOverviewOneFunding: getOverview,
  WithdrawalInitial: getWithdrawable,
  WithdrawalConfirmationOverviewOneFunding: getOverview,
};

/** The private store's `getSDKGroupedInfoItems`. */
export function getSDKGroupedInfoItemsByMode(
  mode: FundingSDKInfoItemGroupingMode,
  source: InfoItemsSource,
): FundingSDKGroupedInfoItems {
  const { selectedSDKMethod } = source;
  if (!selectedSDKMethod) return [];
  // The display settings are worked out for the method's own asset, and are spread after the
  // source below so that they take precedence.
  const display = getAmountDisplay({ ...source, asset: selectedSDKMethod.asset });
  // The list holds one group or none. Nothing to show is an empty list, the same as for a missing
  // method.
  return [GROUPS[mode]({ ...source, ...display, selectedSDKMethod })].filter(isGroupsWithItems);
}
