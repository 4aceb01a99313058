import { flow$, queryClient } from '@frontend/app-core';
import {
  createGetFuturesFeeSchedulesQueryOptions,
  createGetFuturesUserFeeScheduleVolumesQueryOptions,
} from '@frontend/futures-handlers';
import { createAuthenticatedZwebQueryObservableWithData } from '@frontend/trade-foundation';
import { futuresEligible$, hours } from '../../../markets/futures';
import { type FuturesFeeSchedule, type FuturesFeeVolumes, getFuturesFee } from './feeTiers';

/** The next order finds them there. Each order that is placed has the volumes read anew. */
const KEPT = {
  staleTime: hours(1),
  gcTime: Number.POSITIVE_INFINITY,
  meta: { staysInMemory: true },
};

const schedulesQuery = createGetFuturesFeeSchedulesQueryOptions({ options: KEPT });
const volumesQuery = createGetFuturesUserFeeScheduleVolumesQueryOptions({ options: KEPT });

/** Asked for by whoever shows a fee, and asked for again by the query cache where an answer is lost. */
const schedules$ = createAuthenticatedZwebQueryObservableWithData(() => ({
  ...schedulesQuery,
  enabled: futuresEligible$.get(),
}));
const volumes$ = createAuthenticatedZwebQueryObservableWithData(() => ({
  ...volumesQuery,
  enabled: futuresEligible$.get(),
}));

const NO_SCHEDULES: readonly FuturesFeeSchedule[] = [];
const NO_VOLUMES: FuturesFeeVolumes = {};

/** What orders cost the customer. Without a tier, screens show no fee. */
export const futuresFees = {
  store: {
    feeSchedules: flow$(() => schedules$.get().data?.feeSchedules ?? NO_SCHEDULES),
    feeSchedulesVolumes: flow$(() => volumes$.get().data?.volumesByFeeSchedule ?? NO_VOLUMES),
  },
  isLoadingFees: flow$(() => schedules$.get().isLoading || volumes$.get().isLoading),
  loadMarketFeeSchedules: () => queryClient.prefetchQuery({ ...schedulesQuery, staleTime: 0 }),
  loadMarketFeeSchedulesVolumes: () => queryClient.prefetchQuery({ ...volumesQuery, staleTime: 0 }),
  getFuturesFee,
};
