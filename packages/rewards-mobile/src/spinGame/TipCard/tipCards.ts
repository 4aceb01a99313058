import type { ReferrerPlan } from '@frontend/rewards-core';
import type { SponsorshipCoinAirdrop } from '../useSponsorshipCoinsAirdropData';
import type { ArticleId } from './articles';
import { getTipCardName, type TipCardChoice, type TipCardId } from './getTipCardName';

/** What the app knows of the customer. */
export interface SpinGameCustomer {
  isSubscriptionsPlansEnabled: boolean;
  hasActiveSubscriptionPlan: boolean;
  has2FA: boolean;
  hasDustBalances: boolean;
  /** The first of them. */
  dustBalances: unknown;
  /** Until when dust can’t be swept again, in milliseconds since the epoch. */
  cooldownExpirationTime: number | undefined;
  /** The maker’s app for paying. */
  isBixoPayEnabled: boolean;
  isBixoPayFtueRequired: boolean;
}

export interface TipFacts extends SpinGameCustomer {
  assetWon: string | undefined;
  airdrop: SponsorshipCoinAirdrop | undefined;
  referrerPlan: ReferrerPlan | undefined;
}

const article = (articleId: ArticleId) => (): TipCardChoice => ({ id: 'article', articleId });

const when =
  (id: TipCardId, fits: (facts: TipFacts) => unknown = () => true) =>
  (facts: TipFacts): TipCardChoice | undefined =>
    fits(facts) ? { id } : undefined;

/** The most useful first. */
const TIPS: readonly ((facts: TipFacts) => TipCardChoice | undefined)[] = [
  ({ airdrop }) => airdrop && { id: 'sponsorshipCoin', sponsorshipCoinAsset: airdrop.airdropAsset },
  when('twoFa', ({ has2FA }) => !has2FA),
  when('recurringBuy', ({ assetWon }) => assetWon),
  when('referFriend', ({ referrerPlan }) => referrerPlan),
  when('watchlist', ({ assetWon }) => assetWon),
  when(
    'vorlanPlus',
    (facts) => facts.isSubscriptionsPlansEnabled && !facts.hasActiveSubscriptionPlan,
  ),
  when('priceAlert', ({ assetWon }) => assetWon),
  when('dustsweeper', (facts) => facts.hasDustBalances && !facts.cooldownExpirationTime),
  article('strategies'),
  when('customOrder'),
  when('vorlanPay', ({ isBixoPayEnabled }) => isBixoPayEnabled),
  article('security'),
];

/** The first that fits and that the customer has not seen; once there is none, the way out. */
export function chooseTipCard(facts: TipFacts, seenNames: readonly unknown[]): TipCardChoice {
  const tips = TIPS.flatMap((choose) => choose(facts) ?? []);
  return tips.find((tip) => !seenNames.includes(getTipCardName(tip))) ?? { id: 'endGame' };
}
