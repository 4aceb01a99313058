/*
 * Holds the English wording of the futures leaderboard card and exports the hook through which the
 * texts are read by key.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'rewardsHub.futuresLeaderboard.card.body': 'See who gains most with futures, and where you are.',
  'rewardsHub.futuresLeaderboard.card.button.seeLeaderboard': 'See leaderboard',
  'rewardsHub.futuresLeaderboard.card.heading': 'Futures leaderboard',
  'rewardsHub.futuresLeaderboard.card.performance.yourNickname.label': 'Your nickname',
  'rewardsHub.futuresLeaderboard.card.performance.yourProfitLoss.label': 'Your profit or loss',
  'rewardsHub.futuresLeaderboard.card.performance.yourRank.label': 'Your rank',
});
