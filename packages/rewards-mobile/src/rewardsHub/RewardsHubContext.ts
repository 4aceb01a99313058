import { useRequiredContext } from '@frontend/hooks';
import type { useSpinGameHistory } from '@frontend/rewards-core';
import { createContext, type ReactNode } from 'react';
import type { HubSection } from './family';
import type { RewardsHubItem } from './items/types';

/** The customer's own place, as an app with a futures leaderboard hands it in. */
export interface FuturesLeaderboardData {
  data?: {
    nickname: string;
    /** Formatted already. */
    pnl: string;
    /** "profit"; anything else is a loss. */
    pnlType?: string;
    rank?: number;
  };
  navigateToFuturesLeaderboard?: () => void;
}

export interface SectionFailure {
  isRetrying: boolean;
  onRetry: () => void;
}

/** What the app brings to the hub. */
export interface RewardsHubAppPieces {
  gbRegulatoryBanner?: ReactNode;
  /** Of the large referral cards. */
  bigCardReferralsIllustration: ReactNode;
  futuresLeaderboardData?: FuturesLeaderboardData;
}

export interface RewardsHubSectionsData {
  featuredItem?: RewardsHubItem;
  specialEventItems?: readonly RewardsHubItem[];
  competitionItems: readonly RewardsHubItem[];
  offersItems: readonly RewardsHubItem[];
  referralItems?: readonly RewardsHubItem[];
  completedItems: readonly RewardsHubItem[];
}

export interface RewardsHubData {
  spinGame: ReturnType<typeof useSpinGameHistory>;
  sections: RewardsHubSectionsData;
  /** Chooses the featured item of the next visit. */
  turnFeatured: () => void;
  isLoading: boolean;
  isRefreshing: boolean;
  hasFailed: boolean;
  /** By the section that lacks what could not be loaded. */
  failures: Partial<Record<HubSection, SectionFailure>>;
  refetch: () => Promise<unknown>;
}

/** Of two fields with one name, the hub's own wins. */
export type RewardsHubContextValue = RewardsHubAppPieces & RewardsHubData;

export const RewardsHubContext = createContext<RewardsHubContextValue | null>(null);

/** What every card of the hub can read. */
export const useRewardsHubContext = (): RewardsHubContextValue =>
  useRequiredContext(
    RewardsHubContext,
    'useRewardsHubContext must be used within a RewardsHubProvider',
  );

export const useRewardsHubSections = (): RewardsHubSectionsData => useRewardsHubContext().sections;
