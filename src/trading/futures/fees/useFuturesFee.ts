import { useTap } from '@frontend/app-core';
import { Decimal } from 'decimal.js';
import { useEffect } from 'react';
import { futuresEligible$ } from '../../../markets/futures';
import { futuresFees } from './futuresFees';

interface OfInstrument {
  instrument: { feeScheduleUid?: string } | undefined;
}

const { store, isLoadingFees, loadMarketFeeSchedules, loadMarketFeeSchedulesVolumes } = futuresFees;

/** Each by itself: one that failed would leave the customer without a fee, as if there were none. */
function loadMissing(): void {
  if (isLoadingFees.peek() || !futuresEligible$.peek()) return;
  if (store.feeSchedules.peek().length === 0) void loadMarketFeeSchedules();
  const volumes = Object.keys(store.feeSchedulesVolumes.peek());
  if (volumes.length === 0) void loadMarketFeeSchedulesVolumes();
}

/** The customer's tier for the contract, both of whose fees are in per cent of an order's value. */
export function useGetFuturesFeePercent({ instrument }: OfInstrument) {
  useEffect(loadMissing, []);
  const schedules = useTap(store.feeSchedules);
  const volumes = useTap(store.feeSchedulesVolumes);
  return {
    fee: futuresFees.getFuturesFee(instrument?.feeScheduleUid, schedules, volumes),
    loading: useTap(isLoadingFees),
  };
}

/** Exact; the venue charges it rounded up to the cent. */
export function useGetFuturesFeeEstimate({
  amount,
  instrument,
}: OfInstrument & { amount: number }) {
  const { fee, loading } = useGetFuturesFeePercent({ instrument });
  const feeEstimate = Decimal.mul(fee?.takerFee ?? 0, amount)
    .div(100)
    .toNumber();
  return { feeEstimate, isUnknown: fee?.takerFee === undefined, loading };
}
