/*
 * Joins the reward families into one registry: how each kind of item is drawn and ranked, and what
 * the customer has of each family. The kinds are merged once, when the module loads, and the
 * priority map and the lists of featured kinds are derived from that merge, so a kind added to a
 * family turns up in them without a change here. The customer's items are gathered separately, by
 * a hook that asks the families in a fixed order.
 */
import { bixobacksKinds, useBixobacksItems } from './bixobacks/family';
import { competitionKinds, useCompetitionItems } from './competitions/family';
import type { FeaturedGroup, HubFamilyAnswer, HubKind, HubKinds } from './family';
import { futuresLeaderboardKinds, getFuturesLeaderboardItems } from './futuresLeaderboard/family';
import { incentiveKinds, useIncentiveItems } from './incentives/family';
import type { RewardsHubItem, RewardsHubItemKind } from './items/types';
import { loyaltyKinds, useLoyaltyItems } from './loyalty/family';
import type { FuturesLeaderboardData } from './RewardsHubContext';
import { referralKinds, useReferralItems } from './referrals/family';
import { spinKinds, useSpinItems } from './spinToWin/family';

/** Every kind of item that the hub can show. See docs/rewards.md. */
const KINDS: HubKinds = {
  ...bixobacksKinds,
  ...competitionKinds,
  ...futuresLeaderboardKinds,
  ...incentiveKinds,
  ...loyaltyKinds,
  ...referralKinds,
  ...spinKinds,
};

/** What the customer has of each family. */
export const useHubFamilies = (
  futuresLeaderboard: FuturesLeaderboardData | undefined,
): HubFamilyAnswer[] => [
  useBixobacksItems(),
  useCompetitionItems(),
  getFuturesLeaderboardItems(futuresLeaderboard),
  useIncentiveItems(),
  useLoyaltyItems(),
  useReferralItems(),
  useSpinItems(),
];

/** Nothing for a kind that this version of the app doesn't know. */
export const getHubKind = ({ kind }: RewardsHubItem): HubKind | undefined => KINDS[kind];

/**
 * `Object.keys` is typed as plain strings, hence the cast. The names keep the order of the spreads
 * in KINDS, and so do the lists below.
 */
const kindNames = Object.keys(KINDS) as RewardsHubItemKind[];

/**
 * The incentive family, for instance, adds `offersIncentive: { priority: 30 }` and
 * `incentiveCompleted: { priority: 10 }`.
 */
export const rewardsHubItemsPrioritizationMap = Object.fromEntries(
  kindNames.map((kind) => [kind, { priority: KINDS[kind]?.priority }]),
) as Partial<Record<RewardsHubItemKind, { priority: number }>>;

/**
 * A kind without a group, such as `incentiveCompleted`, equals none of the groups and so is in
 * none of the lists below.
 */
const kindsOf = (group: FeaturedGroup): readonly RewardsHubItemKind[] =>
  kindNames.filter((kind) => KINDS[kind]?.group === group);

export const featuredSpinToWinRewardsHubItemKinds = kindsOf('spinToWin');
export const featuredRefereeRewardsHubItemKinds = kindsOf('referee');
export const featuredSpecialEventRewardsHubItemKinds = kindsOf('specialEvent');
export const featuredReferrerRewardsHubItemKinds = kindsOf('referrer');
/**
 * Contains `offersIncentive`, whose entry names the group 'offers'.
 */
export const offersRewardsHubItemKinds = kindsOf('offers');
export const featuredCompetitionRewardsHubItemKinds = kindsOf('competition');
