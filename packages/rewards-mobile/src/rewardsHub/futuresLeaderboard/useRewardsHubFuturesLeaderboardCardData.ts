/*
 * Prepares what the futures leaderboard card shows and what its button does. The leaderboard data
 * comes from the hub context; a plain function turns it into the customer's own figures and a text
 * tone, and the hook adds the fixed texts and the press handler. Without data the texts are still
 * returned, only the figures are left out.
 */
import type { TextProps } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useMemo } from 'react';
import { type FuturesLeaderboardData, useRewardsHubContext } from '../RewardsHubContext';
import { useTranslation } from './texts';

export interface MyselfPerformanceData {
  nickname: string;
  profitLoss: string;
  rank: string;
}

/**
 * The default `{}` covers a context without leaderboard data, so a missing object and a missing
 * `data` field both end in the early return.
 */
function describePerformance({ data }: FuturesLeaderboardData = {}): {
  myselfPerformanceData?: MyselfPerformanceData;
  pnlTextTone: TextProps['tone'];
} {
  if (!data) return { pnlTextTone: 'primary' };
  const { nickname, pnl, pnlType, rank } = data;
  const toneOfChange = pnlType === 'profit' ? 'positive' : 'negative';
  // The rank is tested by type, so 0 would still be shown as "0"; only a rank that is no number
  // becomes "-".
  return {
    myselfPerformanceData: {
      nickname,
      profitLoss: pnl,
      rank: typeof rank === 'number' ? String(rank) : '-',
    },
    pnlTextTone: pnlType === undefined ? 'primary' : toneOfChange,
  };
}

export function useRewardsHubFuturesLeaderboardCardData() {
  const { t } = useTranslation();
  const { futuresLeaderboardData } = useRewardsHubContext();
  return {
    headingText: t('rewardsHub.futuresLeaderboard.card.heading'),
    bodyText: t('rewardsHub.futuresLeaderboard.card.body'),
    buttonText: t('rewardsHub.futuresLeaderboard.card.button.seeLeaderboard'),
    ...useMemo(() => describePerformance(futuresLeaderboardData), [futuresLeaderboardData]),
    // Does nothing when the context has no way to navigate, so a click is tracked only if the
    // leaderboard is then opened.
    navigateToFuturesLeaderboard() {
      const open = futuresLeaderboardData?.navigateToFuturesLeaderboard;
      if (!open) return;
      void trackingPlan.rewardsHubClicked({
        hubComponent: 'Futures Leaderboard',
        ctaName: 'See leaderboard',
      });
      open();
    },
  };
}
