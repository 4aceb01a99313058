/*
 * Supplies the levels info card with its start date and its own dismissal key.
 */
import {
  getLoyaltyReleaseStage,
  type LoyaltyInfoCardData,
  type LoyaltyReleasePlan,
} from '@frontend/rewards-core';
import { LoyaltyInfoCard } from '../components/LoyaltyInfoCard';
import { useUpcomingDateText } from '../components/useUpcomingDateText';
import { LOYALTY_LEVELS_INFO_CARD_DISMISSED } from '../storedFlags';

interface LevelsInfoCardProps {
  releasePlan?: LoyaltyReleasePlan;
  levelsInfo?: LoyaltyInfoCardData;
}

export function LevelsInfoCard({ releasePlan, levelsInfo }: LevelsInfoCardProps) {
  // Without an expected stage the start date is undefined, and `useUpcomingDateText` decides what
  // the text says in that case.
  const { expectedStage } = getLoyaltyReleaseStage({ stageType: 'levels', releasePlan });
  const date = useUpcomingDateText(expectedStage?.startDate);
  return (
    <LoyaltyInfoCard
      infoCard={levelsInfo}
      storageKey={LOYALTY_LEVELS_INFO_CARD_DISMISSED}
      values={{ date }}
    />
  );
}
