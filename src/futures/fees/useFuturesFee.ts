/*
 * Gives components the fee that applies to a contract, and an estimate of it in money. The first
 * component to mount starts the loading of schedules and volumes, and both hooks then follow the
 * shared store.
 */
import { useTap } from '@frontend/app-core';
import { useEffect } from 'react';
import { futuresEligible$ } from '../auth/futuresStore';
import { futuresFees } from './futuresFees';

interface OfInstrument {
  instrument: { feeScheduleUid?: string } | undefined;
}

const { store, isLoadingFees, loadMarketFeeSchedules, loadMarketFeeSchedulesVolumes } = futuresFees;

/**
 * Either store having entries counts as loaded, and a load under way is not started twice. `peek`
 * reads without subscribing.
 */
function loadOnce(): void {
  const hasAny =
    store.feeSchedules.peek().length > 0 ||
    Object.keys(store.feeSchedulesVolumes.peek()).length > 0;
  if (hasAny || isLoadingFees.peek() || !futuresEligible$.peek()) return;
  void loadMarketFeeSchedules();
  void loadMarketFeeSchedulesVolumes();
}

/** The customer's tier for the contract, both of whose fees are in per cent of an order's value. */
export function useGetFuturesFeePercent({ instrument }: OfInstrument) {
  useEffect(loadOnce, []);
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
  // The fee is in per cent: at 0.05, an amount of 1000 gives 0.05 / 100 × 1000 = 0.5. An unknown
  // fee counts as 0.
  return { feeEstimate: ((fee?.takerFee ?? 0) / 100) * amount, loading };
}
