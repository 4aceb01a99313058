/** What an order costs, in per cent of its value, from a customer's traded volume on. */
export interface FuturesFeeTier {
  usdVolume: number;
  takerFee?: number;
  makerFee?: number;
}

export interface FuturesFeeSchedule {
  uid: string;
  tiers: readonly FuturesFeeTier[];
}

/** The customer's traded volume in dollars, by the schedule that counts it. */
export type FuturesFeeVolumes = Readonly<Record<string, number>>;

const getFeeVolume = (uid: string, volumes: FuturesFeeVolumes): number | undefined =>
  Object.hasOwn(volumes, uid) ? volumes[uid] : undefined;

const getFeeTier = (tiers: readonly FuturesFeeTier[], volume: number): FuturesFeeTier | undefined =>
  tiers
    .toSorted((one, other) => one.usdVolume - other.usdVolume)
    .findLast(({ usdVolume }) => usdVolume <= volume);

/** None for a volume below every tier. */
export function getFuturesFee(
  uid: string | undefined,
  schedules: readonly FuturesFeeSchedule[] | undefined,
  volumes: FuturesFeeVolumes | undefined,
): FuturesFeeTier | undefined {
  if (!uid || !schedules || !volumes) return undefined;
  const volume = getFeeVolume(uid, volumes);
  const schedule = schedules.find((candidate) => candidate.uid === uid);
  return volume === undefined || !schedule ? undefined : getFeeTier(schedule.tiers, volume);
}
