import { useGetAirdrop as useAirdropContent } from '@frontend/explore-content';
import { useCmsConfig } from '../../markets/markets';
import { useUserRules } from '../content';

/** The campaign that hands out an asset or is about it. It has no data without one. */
export const useGetAirdrop = ({
  enabled = true,
  assetName,
}: {
  enabled?: boolean;
  assetName: string;
}) => useAirdropContent({ ...useCmsConfig(), enabled, rules: useUserRules(), assetName });
