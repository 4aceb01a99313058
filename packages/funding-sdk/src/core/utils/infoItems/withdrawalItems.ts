/*
 * Builds the info rows of a withdrawal: the total balance, the method's limits, the reason why
 * less is available now, and the holds across the portfolio. The amounts go through
 * createSDKInfoAssetAmount with the caller's display settings, which are spread unchanged, so rows
 * built from the same settings agree on asset and rate.
 */
import { ASSETS } from '../../constants/general';
import type {
  FundingSDKAsset,
  FundingSDKGroupedInfoItems,
  FundingSDKInfoItem,
  FundingSDKMethod,
  PortfolioWideHolds,
  TranslateFn,
} from '../../types';
import { isGroupsWithItems } from '../groupedListItems';
import { parseNumber } from '../values';
import { type AmountDisplay, createSDKInfoAssetAmount } from './infoAssetAmount';

const PREFIX = 'InfoItems.WithdrawalInitial';
const LIMITS = `${PREFIX}.TransactionLimitDetails`;

type Shown = AmountDisplay & { translateFn: TranslateFn };

export function getTotalBalanceItem({
  selectedSDKAsset,
  translateFn,
  ...display
}: Omit<Shown, 'asset'> & { selectedSDKAsset: FundingSDKAsset }): FundingSDKInfoItem | undefined {
  const { asset, isFxAsset, totalBalance } = selectedSDKAsset;
  // An FX asset whose total parses to zero or to nothing gets no row, whereas any other asset
  // shows a zero balance.
  if (isFxAsset && !parseNumber(totalBalance)) return undefined;
  // An undefined total means it isn't known yet: the row keeps its label and is marked as loading.
  return {
    label: translateFn(`${PREFIX}.TotalBalance`),
    value:
      totalBalance === undefined
        ? undefined
        : createSDKInfoAssetAmount({ ...display, asset, amount: totalBalance }),
    isLoading: totalBalance === undefined,
  };
}

export function getWithdrawalTransactionLimitGroupedInfoItems({
  selectedSDKMethod,
  translateFn,
  ...display
}: Shown & { selectedSDKMethod: FundingSDKMethod | undefined }): FundingSDKGroupedInfoItems {
  const limits = selectedSDKMethod?.calculatedLimits?.data;
  const rolling = limits?.rolling?.details.maxRollingFromMethod;
  // Listed in display order. The const assertion keeps each entry a pair of key and amount, which
  // the destructuring below needs.
  const figures = [
    [`${LIMITS}.MinimumWithdrawal`, limits?.minAmount],
    [`${PREFIX}.TransactionLimit`, limits?.maxAmountDetails?.maxPerTransactionFromMethod],
    [`${LIMITS}.DailyLimit`, rolling?.daily],
    [`${LIMITS}.WeeklyLimit`, rolling?.weekly],
    [`${LIMITS}.MonthlyLimit`, rolling?.monthly],
  ] as const;
  // A limit that is absent or zero gives no row, so zero never appears as a limit.
  const items = figures.flatMap(([key, amount]) =>
    amount
      ? [{ label: translateFn(key), value: createSDKInfoAssetAmount({ ...display, amount }) }]
      : [],
  );
  // Without any rows the group is dropped too, and the caller gets an empty list instead of an
  // empty group.
  return [{ groupTitle: '', items }].filter(isGroupsWithItems);
}

/**
 * Not anchored, so it matches anywhere in the key, while the next pattern must fit the whole key
 * and captures the period.
 */
const OF_THE_METHOD = /From(Method|CustomConfig)/;
const OF_THE_ACCOUNT = /^remainingFrom(?:Limit|Dynamic)Rolling(Daily|Weekly|Monthly)$/;

/** Names what keeps the amount available now below the amount available to withdraw. */
export function getWithdrawableAvailableNowDiffReasonText(
  sdkMethod: FundingSDKMethod | undefined,
  t: TranslateFn,
  isRemaining?: boolean,
): string | undefined {
  const key = sdkMethod?.withdrawal?.diffReason?.key;
  if (!key) return undefined;
  // A limit of the method is explained by the method's name alone. For the account,
  // "remainingFromDynamicRollingWeekly" captures "Weekly" and leads to WeeklyLimit, or to
  // RemainingWeeklyLimit if isRemaining is set. A key that fits neither pattern gives no text.
  if (OF_THE_METHOD.test(key)) return sdkMethod.name;
  const period = OF_THE_ACCOUNT.exec(key)?.[1];
  return period && t(`${LIMITS}.${isRemaining ? 'Remaining' : ''}${period}Limit`);
}

/**
 * Holds are numbered from 1 in the order given, and a missing amount counts as 0. The secondary
 * amount is already in USD, so it names USD as both assets and leaves out the rate; spreading the
 * display there could convert it a second time.
 */
export const getPortfolioWideHoldsInfoItems = ({
  holds,
  translateFn,
  ...display
}: Shown & { holds: PortfolioWideHolds | undefined }): FundingSDKInfoItem[] =>
  (holds?.details ?? []).map(({ amount = 0, amountInUSD, expires }, index) => ({
    label: translateFn(`${PREFIX}.PortfolioWideHoldsDetails.HoldX`, { holdNumber: index + 1 }),
    value: createSDKInfoAssetAmount({ ...display, amount }),
    secondaryLabel: { countdownTill: new Date(expires) },
    secondaryValue: createSDKInfoAssetAmount({
      amount: amountInUSD,
      asset: ASSETS.USD,
      assetToShow: ASSETS.USD,
      formatAmountFn: display.formatAmountFn,
    }),
  }));
