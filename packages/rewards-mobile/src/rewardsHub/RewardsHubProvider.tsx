/*
 * Joins what the app passes in with the hub's loaded state and offers both as one context value to
 * the cards below.
 */
import { type ReactNode, useMemo } from 'react';
import { type RewardsHubAppPieces, RewardsHubContext } from './RewardsHubContext';
import { useRewardsHub } from './useRewardsHub';

export function RewardsHubProvider({
  bigCardReferralsIllustration,
  futuresLeaderboardData,
  gbRegulatoryBanner,
  children,
}: RewardsHubAppPieces & { children: ReactNode }) {
  const hub = useRewardsHub(futuresLeaderboardData);
  // Keeps the same object while these four inputs keep their identity, so readers aren't redrawn
  // for nothing.
  const value = useMemo(
    () => ({ gbRegulatoryBanner, bigCardReferralsIllustration, futuresLeaderboardData, ...hub }),
    [gbRegulatoryBanner, bigCardReferralsIllustration, futuresLeaderboardData, hub],
  );
  return <RewardsHubContext value={value}>{children}</RewardsHubContext>;
}
