import { formatDuration } from '@frontend/formatting-core/duration';
import type { RevShareFees } from '../incentives/planReward';

const SECONDS_PER_DAY = 86_400;
const DAYS_PER_MONTH = 30.4375;

/** The highest share that is paid for a friend who lives there, as a fraction. */
export function getMaxFeePercentage({
  fees,
  country,
  province,
}: {
  fees: RevShareFees;
  country: string | undefined;
  province: string | undefined;
}): number {
  const places = [country, `${country}:${province}`];
  const open = Object.values(fees).filter(
    ({ blockedGeos }) => !places.some((place) => place && blockedGeos.includes(place)),
  );
  return Math.max(0, ...open.map(({ percentage }) => Number(percentage) || 0));
}

/** A referrer’s plan has a length, a referee’s a beginning and an end. */
interface Lasting {
  durationSeconds?: number;
  enrollDate?: string | Date;
  expiryDate?: string | Date;
}

function getDays({ durationSeconds, enrollDate, expiryDate }: Lasting): number {
  if (durationSeconds !== undefined) return durationSeconds / SECONDS_PER_DAY;
  if (!enrollDate || !expiryDate) return 0;
  const lengthMs = new Date(expiryDate).getTime() - new Date(enrollDate).getTime();
  return lengthMs / 1000 / SECONDS_PER_DAY || 0;
}

export const getDuration = (plan: Lasting, unit: 'days' | 'months'): number =>
  Math.round(unit === 'days' ? getDays(plan) : getDays(plan) / DAYS_PER_MONTH);

/** "12 months"; in days what is shorter than two months. Empty for a plan without an end. */
export function getFormattedDuration(
  plan: Lasting,
  language: string,
  unit: 'days' | 'months' = 'months',
): string {
  const chosen = getDays(plan) < 2 * DAYS_PER_MONTH ? 'days' : unit;
  return formatDuration({ [chosen]: getDuration(plan, chosen) }, 1, language);
}
