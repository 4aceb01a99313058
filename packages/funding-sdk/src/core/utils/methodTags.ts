/*
 * Picks the short tags shown with a method and words the one for its tightest rolling limit. Tag
 * texts arrive ready made; the code only chooses among them by mode, category and method name, and
 * drops those that are missing. The order of the returned array is fixed by the code.
 */
import { isNonNullable } from '@frontend/guards';
import type { FundingMode } from '../constants/fundingMode';
import type { FundingMethodCategory } from '../constants/methodKinds';
import { METHOD_NAMES } from '../constants/methodNames';
import type { FundingMethodTexts, FundingRollingLimits, TranslateFn } from '../types';

/** The smallest of the limits, as "Up to $500 daily". */
export function getMinRollingTag({
  rollingLimits,
  t,
  formatter,
}: {
  rollingLimits: FundingRollingLimits | undefined;
  t: TranslateFn;
  formatter: (amount: number) => string;
}): { value: number; text: string } | undefined {
  // Limits that are undefined are dropped, but a limit of 0 stays and wins. The raw numbers are
  // compared whatever their period: 500 daily and 300 weekly give the weekly tag. On a tie the
  // earlier row holds, as the sort is stable.
  const [smallest] = [
    { value: rollingLimits?.daily, key: 'Common.Limits.UpToXAmountDaily' },
    { value: rollingLimits?.weekly, key: 'Common.Limits.UpToXAmountWeekly' },
    { value: rollingLimits?.monthly, key: 'Common.Limits.UpToXAmountMonthly' },
    { value: rollingLimits?.other?.value, key: 'Common.Limits.UpToXAmount' },
  ]
    .flatMap(({ value, key }) => (value === undefined ? [] : [{ value, key }]))
    .sort((first, second) => first.value - second.value);
  return (
    smallest && {
      value: smallest.value,
      text: t(smallest.key, { amount: formatter(smallest.value) }),
    }
  );
}

type TagTexts = Partial<
  Pick<
    FundingMethodTexts,
    | 'feeEquationTag'
    | 'minAmountTag'
    | 'processingTime'
    | 'remainingRollingTag'
    | 'firstDepositFreeTag'
  >
>;

export function getTagsArray({
  mode,
  methodName,
  isFiat,
  category,
  texts,
}: {
  mode: FundingMode;
  methodName?: string;
  isFiat: boolean;
  category?: FundingMethodCategory;
  texts: TagTexts;
}): string[] {
  // Crypto methods show only the fee and the minimum, whatever the mode or category.
  if (!isFiat) return [texts.feeEquationTag, texts.minAmountTag].filter(isNonNullable);

  const isDeposit = mode === 'deposit';
  const isBankTransfer = category === 'domestic' || category === 'international';
  // Two methods show the remaining limit in either mode; beyond them only deposits that are not
  // bank transfers do. A fiat deposit without a category falls among these.
  const showsRemaining =
    methodName === METHOD_NAMES.BILL_PAY_APAYLO ||
    methodName === METHOD_NAMES.MONEYGRAM ||
    (isDeposit && !isBankTransfer);
  // A free first deposit takes the place of the fee tag, and the remaining limit that of the
  // minimum, so there are at most three tags.
  return [
    texts.processingTime,
    (isDeposit && texts.firstDepositFreeTag) || texts.feeEquationTag,
    showsRemaining ? texts.remainingRollingTag : texts.minAmountTag,
  ].filter(isNonNullable);
}
