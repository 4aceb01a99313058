/*
 * Chooses the referral card for a hub item by its kind and size.
 */
import type { ComponentType } from 'react';
import type { RewardsHubItem } from '../items/types';
import { RefereeCardBig, ReferrerCardBig } from './bigCards';
import { RefereeCardMedium, ReferrerCardMedium, ReferrerNoPlanMedium } from './mediumCards';

type Size = 'md' | 'lg';

const CARDS: Readonly<Record<string, Partial<Record<Size, ComponentType>>>> = {
  referee: { md: RefereeCardMedium, lg: RefereeCardBig },
  referrerPlanFound: { md: ReferrerCardMedium, lg: ReferrerCardBig },
  referrerPlanNotFound: { md: ReferrerNoPlanMedium },
};

interface RewardsHubReferralsCardProps {
  hubItem: RewardsHubItem;
  size: Size;
}

export function RewardsHubReferralsCard({ hubItem, size }: RewardsHubReferralsCardProps) {
  // A kind outside the table, or a size that it lacks, gives no card: `referrerPlanNotFound` has
  // no `lg`, so asking for it draws nothing.
  const Card = CARDS[hubItem.kind]?.[size];
  return Card && <Card />;
}
