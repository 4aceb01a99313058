/*
 * Asks the backend to simulate a loan and turns the texts of its answer into numbers. Charges are
 * rounded to cents by the same helper that reckons what is owed, so both agree.
 */
import { parseOptionalNumber } from '@frontend/consumer-loans';
import { toPlainText } from '@frontend/formatting-core';
import { useGetBorvikV1Simulation } from '@frontend/zweb-internal-handlers';
import { toLoanCharge } from '../owed';
import { parseNumberOrZero } from './offerFigures';

/**
 * toLoanCharge makes 0 of a missing amount; this keeps it undefined, so a cost not yet known is
 * not shown as free.
 */
const toKnownCharge = (amount: string | undefined) =>
  amount === undefined ? undefined : toLoanCharge(amount);

interface Options {
  asset: string;
  amount: number;
  termInDays: number;
}

/** What a loan of this amount and term would cost, by the backend's own reckoning. */
export function useBorvikSimulation({ asset, amount, termInDays }: Options) {
  // Without a positive amount and term nothing is asked, and the loading and error flags below
  // stay false.
  const enabled = amount > 0 && termInDays > 0;
  const { data, isLoading, isFetching, isError, refetch } = useGetBorvikV1Simulation({
    params: { query: { asset, amount: toPlainText(amount), term_in_days: termInDays } },
    options: { enabled },
  });
  // An error counts only while there is no data: after a failed refetch the earlier figures remain
  // in use.
  return {
    originationFee: toLoanCharge(data?.origination_fee),
    totalPotentialCost: toLoanCharge(data?.total_potential_cost),
    /** The same two, where the backend tells them. */
    costs: {
      fee: toKnownCharge(data?.origination_fee),
      total: toKnownCharge(data?.total_potential_cost),
    },
    requiredMargin: parseNumberOrZero(data?.required_margin),
    portfolioLeverage: parseOptionalNumber(data?.portfolio_leverage),
    projectedLeverage: parseOptionalNumber(data?.projected_leverage),
    maxWithdrawableLoanAmount: parseOptionalNumber(data?.max_withdrawable_loan_amount),
    isLoading: enabled && isLoading,
    isError: enabled && isError && !data,
    isFetching,
    refetch,
  };
}
