import { selectResult } from '@frontend/zweb-internal-handlers';
import { type readProfile, useReadProfile } from './operations';
import { catalogRequest } from './request';

const HALF_AN_HOUR_MS = 1_800_000;

export interface UserRegion {
  country: string | undefined;
  /** Only in the United States, where each state has rules of its own. */
  stateName: string | undefined;
}

function selectRegion(answer: Awaited<ReturnType<typeof readProfile>>): UserRegion {
  const { country, province } = selectResult(answer);
  return { country, stateName: country === 'US' ? province?.name : undefined };
}

export const useUserRegion = ({ enabled = true }: { enabled?: boolean } = {}) =>
  useReadProfile({
    params: catalogRequest,
    options: { enabled, staleTime: HALF_AN_HOUR_MS, gcTime: HALF_AN_HOUR_MS, select: selectRegion },
  });
