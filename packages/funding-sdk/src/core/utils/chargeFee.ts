import { roundCharge } from '@frontend/trading-utils/moneyRounding';
import Decimal from 'decimal.js';
import type { AppliedFeeCapType, FundingAmountType } from '../constants/feeModes';
import type { FundingMode } from '../constants/fundingMode';

/** Twenty digits are too few for a large amount of a coin with eighteen places. */
const Exact = Decimal.clone({ precision: 60 });

export interface FeeTerms {
  mode: FundingMode;
  fixed: Decimal.Value;
  /** In per cent. */
  percentage: Decimal.Value;
  min?: Decimal.Value;
  max?: Decimal.Value;
  /** What a fee holiday spares. */
  discount?: Decimal.Value;
  /** Of the amounts that the asset can move in. */
  decimals: number;
}

export interface Charge {
  /** Before a fee holiday. */
  usualFee: Decimal;
  fee: Decimal;
  /** What arrives. */
  net: Decimal;
  /** What leaves. */
  total: Decimal;
  cap: AppliedFeeCapType;
}

/** The amount of which a percentage fee is taken. */
export const getDefaultPercentageFeeFromAmountType = ({
  mode,
}: {
  mode: FundingMode;
  isFiat?: boolean;
}): FundingAmountType => (mode === 'withdraw' ? 'Net' : 'Total');

function uncappedFee(amount: Decimal, amountType: FundingAmountType, terms: FeeTerms): Decimal {
  const { mode, fixed, percentage } = terms;
  const share = new Exact(percentage).div(100);
  const direct = amount.times(share).plus(fixed);
  const base = getDefaultPercentageFeeFromAmountType({ mode });
  if (base === amountType) return direct;
  // The share is of the other amount, which itself depends on the fee.
  const solved = direct.div(base === 'Net' ? share.plus(1) : share.neg().plus(1));
  return Exact.max(solved, fixed);
}

function capFee(fee: Decimal, { min, max }: FeeTerms): [Decimal, AppliedFeeCapType] {
  if (max && fee.gt(max)) return [new Exact(max), 'Max'];
  if (min && fee.lt(min)) return [new Exact(min), 'Min'];
  return [fee, 'Standard'];
}

/** What moving an amount costs by the method's terms, in the app as in the development backend. */
export function chargeFee(
  amount: Decimal.Value,
  amountType: FundingAmountType,
  terms: FeeTerms,
): Charge {
  const given = new Exact(amount);
  const [capped, cap] = capFee(uncappedFee(given, amountType, terms), terms);
  const usualFee = roundCharge(capped, terms.decimals);
  const fee = Exact.max(0, usualFee.minus(terms.discount ?? 0));
  const isNet = amountType === 'Net';
  return {
    usualFee,
    fee,
    net: isNet ? given : Exact.max(0, given.minus(fee)),
    total: isNet ? given.plus(fee) : given,
    cap,
  };
}
