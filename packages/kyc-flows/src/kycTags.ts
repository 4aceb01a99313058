/*
 * Splits the space-separated `user_kyc` text of the profile into a list of tags, and looks up one
 * tag in it. Without a profile the list is empty, so the tag counts as absent.
 */
import { QUERY_DEFAULTS } from '@frontend/zweb-internal-handlers';
import { KycTags } from './flowTable';
import { useReadProfile } from './operations';
import { requestOptions } from './requestOptions';

export function useUserKycTags({ enabled = true }: { enabled?: boolean } = {}): string[] {
  const { data: profile } = useReadProfile({
    params: { options: requestOptions },
    options: { ...QUERY_DEFAULTS, enabled },
  });
  return profile?.access?.user_kyc?.split(' ').filter(Boolean) ?? [];
}

export const useIsNDVOnlyWithdrawalLimit = (): boolean =>
  useUserKycTags().includes(KycTags.NdvWithdrawalLimit);
