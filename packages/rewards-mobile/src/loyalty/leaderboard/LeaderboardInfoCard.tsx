/*
 * Fills the leaderboard's info card with the start date as text, and gives it a storage key of its
 * own so that its dismissal is kept apart from that of the levels card.
 */
import type { LoyaltyInfoCardData } from '@frontend/rewards-core';
import { LoyaltyInfoCard } from '../components/LoyaltyInfoCard';
import { useUpcomingDateText } from '../components/useUpcomingDateText';
import { LOYALTY_LEADERBOARD_INFO_CARD_DISMISSED } from '../storedFlags';

interface LeaderboardInfoCardProps {
  startDate?: Date;
  leaderboardInfo?: LoyaltyInfoCardData;
}

export const LeaderboardInfoCard = ({ startDate, leaderboardInfo }: LeaderboardInfoCardProps) => (
  <LoyaltyInfoCard
    infoCard={leaderboardInfo}
    storageKey={LOYALTY_LEADERBOARD_INFO_CARD_DISMISSED}
    values={{ date: useUpcomingDateText(startDate) }}
  />
);
