import { droplet$, flow$ } from '@frontend/app-core';
import {
  getFuturesFeeSchedules,
  getFuturesUserFeeScheduleVolumes,
} from '@frontend/futures-handlers';
import { getLogger } from '@frontend/logger';
import { onAccountChange } from '@frontend/monorepo-auth-native-legacy';
import { type FuturesFeeSchedule, type FuturesFeeVolumes, getFuturesFee } from './feeTiers';

const feeSchedules = droplet$<readonly FuturesFeeSchedule[]>([]);
const feeSchedulesVolumes = droplet$<FuturesFeeVolumes>({});
const running = droplet$(0);

/** A failure leaves what is known; without a tier, screens show no fee. */
async function load(what: string, run: () => Promise<void>): Promise<void> {
  running.set((count) => count + 1);
  try {
    await run();
  } catch (error) {
    getLogger('futures').warn(`${what} could not be loaded`, { error });
  } finally {
    running.set((count) => count - 1);
  }
}

/** What orders cost the customer, for as long as the app lives. */
export const futuresFees = {
  store: { feeSchedules, feeSchedulesVolumes },
  isLoadingFees: flow$(() => running.get() > 0),
  loadMarketFeeSchedules: () =>
    load('Fee schedules', async () => {
      feeSchedules.set((await getFuturesFeeSchedules()).data.feeSchedules);
    }),
  loadMarketFeeSchedulesVolumes: () =>
    load('Fee volumes', async () => {
      const { data } = await getFuturesUserFeeScheduleVolumes();
      feeSchedulesVolumes.set(data.volumesByFeeSchedule);
    }),
  getFuturesFee,
};

// The volumes are the customer's.
onAccountChange(() => feeSchedulesVolumes.set({}));
