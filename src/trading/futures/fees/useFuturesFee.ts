import { useTap } from '@frontend/app-core';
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

export function useGetFuturesFeeEstimate({
  amount,
  instrument,
}: OfInstrument & { amount: number }) {
  const { fee, loading } = useGetFuturesFeePercent({ instrument });
  return { feeEstimate: ((fee?.takerFee ?? 0) / 100) * amount, loading };
}
