import { useTap } from '@frontend/app-core';
import { Decimal } from 'decimal.js';
import { futuresFees } from './futuresFees';

interface OfInstrument {
  instrument: { feeScheduleUid?: string } | undefined;
}

const { store, isLoadingFees } = futuresFees;

/** The customer's tier for the contract, both of whose fees are in per cent of an order's value. */
export function useGetFuturesFeePercent({ instrument }: OfInstrument) {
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
