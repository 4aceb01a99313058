import { formatDuration } from '@frontend/formatting-core/duration';
import type { RevShareFees } from '../incentives/planReward';

const SECONDS_PER_DAY = 86_400;
const DAYS_PER_MONTH = 30.4375;

interface Place {
  country: string | undefined;
  province: string | undefined;
}

/** Those that are shared with a customer who lives there. */
export function getOpenFees(fees: RevShareFees, { country, province }: Place): RevShareFees {
  const places = [country, `${country}:${province}`];
  const isOpen = ({ blockedGeos }: { blockedGeos: readonly string[] }) =>
    !places.some((place) => place && blockedGeos.includes(place));
  return Object.fromEntries(Object.entries(fees).filter(([, fee]) => isOpen(fee)));
}

/** The highest of them, as a fraction. */
export const getMaxFeePercentage = ({ fees, ...place }: { fees: RevShareFees } & Place): number =>
  Math.max(
    0,
    ...Object.values(getOpenFees(fees, place)).map(({ percentage }) => Number(percentage) || 0),
  );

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
