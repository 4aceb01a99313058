/*
 * Turns facts that hooks have gathered into the answer for a card slot: 'EMPTY', 'LOADING', or a
 * card's key with the data it needs. The functions read no hook or clock themselves, so answers
 * that depend on time, such as `canStart`, arrive ready-made. Simple rules hand their condition to
 * `decide`. Rules that choose between several cards spell out the same steps, and there the order
 * of the returns is the priority: an earlier card wins over a later one, and a snoozed one lets
 * the next be tried.
 */
import type { AirdropRecord, DiscoverCardEntry } from '@frontend/explore-content';
import { isFiat } from '@frontend/formatting-core/core';
import type { IncentivePlan } from '@frontend/rewards-core';
import type { AssetReference } from '@frontend/trading-utils';
import type { DiscoverCardResult } from '../card';
import type { CardKey } from '../concreteCards';

// Every rule asks in the same order: is there a card that may show, is everything known, and which
// card is it. `mayShow` is false for a card that is snoozed, switched off or leads nowhere.

type Result<Key extends CardKey> = DiscoverCardResult<{ key: Key }>;
type ResultWith<Key extends CardKey, Data> = DiscoverCardResult<{ key: Key; data: Data }>;

interface Lookup {
  mayShow: boolean;
  isLoading: boolean;
}

/**
 * `const Card` keeps the key a literal type, so the result fits a `Result<'...'>` without a cast.
 * Callers pass `condition && card`, and a false or undefined card ends as 'EMPTY' once loading is
 * over.
 */
function decide<const Card extends { key: CardKey }>(
  { mayShow, isLoading }: Lookup,
  card: Card | false | undefined,
): DiscoverCardResult<Card> {
  // Must come before the loading check: a snoozed card whose request still reports loading would
  // otherwise hold a skeleton open.
  if (!mayShow) return 'EMPTY';
  return isLoading ? 'LOADING' : card || 'EMPTY';
}

/**
 * A known bundle empties the slot even while a reload is under way. An undefined `hasBundle`
 * counts as none, so the card shows once loading has ended without an answer.
 */
export const decideBundlesCard = (
  facts: Lookup & { hasBundle: boolean | undefined },
): Result<'bundles-upsell'> =>
  facts.hasBundle ? 'EMPTY' : decide(facts, { key: 'bundles-upsell' });

/**
 * Needs the exact status 'not_traded'. An undefined status, as after a request that brought
 * nothing, gives 'EMPTY'.
 */
export const decideSpinToWinCard = (
  facts: Lookup & { status: string | undefined },
): Result<'spin-to-win-upsell'> =>
  decide(facts, facts.status === 'not_traded' && { key: 'spin-to-win-upsell' });

const MARGIN_PURPOSES = new Set([
  'futures_or_margin_trading',
  'margin_trading',
  'margin_trading_eligible',
  'margin_trading_restricted',
  'futures_trading',
]);

/**
 * One matching purpose among several is enough. The default makes a profile that has not loaded
 * count as having none.
 */
export const hasMarginPurpose = (purposes: readonly string[] = []): boolean =>
  purposes.some((purpose) => MARGIN_PURPOSES.has(purpose));

export const decideMarginCard = (
  facts: Lookup & { purposes: readonly string[] | undefined },
): Result<'margin-upsell'> =>
  decide(facts, hasMarginPurpose(facts.purposes) && { key: 'margin-upsell' });

/**
 * Hidden only from someone who is a futures user and has traded too: `hasTraded` true with
 * `isFuturesUser` false still shows the card. After an error nobody knows whether there was a
 * trade, so the card stays away.
 */
export const decidePerpsCard = (
  facts: Lookup & { isError: boolean; hasTraded: boolean | undefined; isFuturesUser: boolean },
): Result<'perps-upsell'> =>
  decide(
    facts,
    !facts.isError && !(facts.hasTraded && facts.isFuturesUser) && { key: 'perps-upsell' },
  );

/**
 * Has no 'LOADING' answer: until entries arrive the list is empty and so is the slot.
 */
export function decideAirdropCard(facts: {
  mayShow: boolean;
  entries: readonly DiscoverCardEntry[];
}): ResultWith<'airdrop', { airdrop: AirdropRecord }> {
  // Looks for an entry that carries its record, so an airdrop entry without one does not block a
  // complete one further down.
  const airdrop = facts.entries.find((entry) => entry.type === 'airdrop' && entry.airdrop)?.airdrop;
  return facts.mayShow && airdrop ? { key: 'airdrop', data: { airdrop } } : 'EMPTY';
}

/** Only whoever has joined the match of stocks gets a bonus on a transfer. */
export const decideBonusOnStockTransfersCard = ({
  mayShow,
  isLoading,
  incentiveId,
}: Lookup & { incentiveId: string | undefined }): ResultWith<
  'bonus-on-stock-transfers',
  { incentiveId: string }
> =>
  mayShow && !isLoading && incentiveId
    ? { key: 'bonus-on-stock-transfers', data: { incentiveId } }
    : 'EMPTY';

export interface ReferralsData {
  title: string;
  description: string;
  /**
   * The plan's `specialPromotionExpirationDate`, passed on unchanged. A plan without one still
   * gets its card.
   */
  expireDuration: string | undefined;
}

export function decideReferralsCard(
  facts: Lookup & {
    plan: { specialPromotionExpirationDate?: string } | undefined;
    banner: { title?: { value?: string }; body?: { value?: string } } | undefined;
  },
): ResultWith<'referrals-upsell', ReferralsData> {
  const { plan, banner } = facts;
  const title = banner?.title?.value;
  const description = banner?.body?.value;
  const expireDuration = plan?.specialPromotionExpirationDate;
  // The card needs the plan and both texts. An empty title counts as missing, since it is falsy
  // like undefined.
  const data = plan && title && description ? { title, description, expireDuration } : undefined;
  return decide(facts, data && { key: 'referrals-upsell', data });
}

/**
 * Covers two stages of one incentive: the offer to start it, and its progress while it runs.
 * Either permit is enough to get past the first check, so each return below has to test its own
 * permit again.
 */
export function decideLossProtectionCard(facts: {
  mayShowUpsell: boolean;
  mayShowProgress: boolean;
  isEnabled: boolean;
  isLoading: boolean;
  incentive: IncentivePlan | undefined;
  canStart: boolean;
}): ResultWith<
  'loss-protection-upsell' | 'loss-protection-progress',
  { incentiveDetails: IncentivePlan }
> {
  const { mayShowUpsell, mayShowProgress, incentive } = facts;
  if (!(mayShowUpsell || mayShowProgress) || !facts.isEnabled) return 'EMPTY';
  if (facts.isLoading) return 'LOADING';
  if (!incentive) return 'EMPTY';
  const data = { incentiveDetails: incentive };
  // With the upsell snoozed, a startable incentive falls through to the progress check instead of
  // ending here.
  if (facts.canStart && mayShowUpsell) return { key: 'loss-protection-upsell', data };
  // The optional chain stops at a missing `loss_protection`, so `first_trade` is read only where
  // that object exists.
  const isRunning = incentive.instance?.loss_protection?.first_trade.state === 'running';
  return isRunning && mayShowProgress ? { key: 'loss-protection-progress', data } : 'EMPTY';
}

export function decideRecurringBuyCard(facts: {
  mayShowTradeless: boolean;
  mayShowRepeat: boolean;
  isLoading: boolean;
  hasNextOrder: boolean;
  hasEverOwnedAnyAsset: boolean | undefined;
  lastTrade:
    | { tradeType?: string | null; receive?: { amount?: string; asset?: string } }
    | undefined;
}): Result<'recurring-buy-without-trade' | 'recurring-buy-without-recurring'> {
  const { mayShowTradeless, mayShowRepeat, lastTrade } = facts;
  if (!(mayShowTradeless || mayShowRepeat)) return 'EMPTY';
  if (facts.isLoading) return 'LOADING';
  // Someone with an order already scheduled needs neither card.
  if (facts.hasNextOrder) return 'EMPTY';
  // Money is only bought on the way to something, such as the dollars for a futures position.
  const wasBuy = lastTrade?.tradeType === 'buy' && !isFiat(lastTrade.receive?.asset ?? '');
  // The first card goes to whoever has never owned an asset or whose last trade was not a
  // crypto-side buy. An owner whose last trade was a sale gets it; an owner who last bought BTC
  // goes on to the repeat card.
  if (mayShowTradeless && !(facts.hasEverOwnedAnyAsset && wasBuy)) {
    return { key: 'recurring-buy-without-trade' };
  }
  // `wasBuy` also proves to the type checker that `lastTrade` is defined. A repeat needs both the
  // amount and the asset of that buy.
  const canRepeat = wasBuy && lastTrade.receive?.amount && lastTrade.receive.asset;
  return canRepeat && mayShowRepeat ? { key: 'recurring-buy-without-recurring' } : 'EMPTY';
}

export function decideVorlanPlusCard(facts: {
  mayShowUpsell: boolean;
  mayShowVolume: boolean;
  isLoading: boolean;
  shouldShowSubscriptionUpsell: boolean;
  shouldShowActiveSubscription: boolean;
  status: string | undefined;
  benefits: { 'ptl/fees_1'?: { remaining?: number | string } } | undefined;
}): DiscoverCardResult<
  | { key: 'vorlan-plus-upsell' }
  | { key: 'vorlan-plus-volume-remaining'; data: { remaining: number } }
> {
  const { mayShowUpsell, mayShowVolume, shouldShowActiveSubscription: isMember, benefits } = facts;
  if (!(mayShowUpsell || mayShowVolume)) return 'EMPTY';
  // A member without benefits is kept waiting, so the caller must put something in `benefits` once
  // it is clear that none will come.
  if (facts.isLoading || (isMember && !benefits)) return 'LOADING';
  // The status is checked as well as the flag, so an active subscription is never offered the
  // membership again.
  if (facts.shouldShowSubscriptionUpsell && mayShowUpsell && facts.status !== 'active') {
    return { key: 'vorlan-plus-upsell' };
  }
  // `remaining` may be text: '12.5' becomes 12.5. A missing value becomes 0 and unreadable text
  // NaN, and neither passes the `> 0` test.
  const remaining = Number(benefits?.['ptl/fees_1']?.remaining ?? 0);
  return remaining > 0 && isMember && mayShowVolume
    ? { key: 'vorlan-plus-volume-remaining', data: { remaining } }
    : 'EMPTY';
}

/** Less than this in a month would not pay for the membership. */
const LEAST_FEES_WORTH_SAVING = 5;

export interface FeeSavings {
  /**
   * Compared with the threshold as a bare number, so it must already be in the currency the
   * threshold is meant in.
   */
  fees: number;
  assets: AssetReference[];
}

/**
 * The rest pattern keeps the lookup flags out of the card's data. The threshold is inclusive: fees
 * of 5 show the card, 4.99 do not.
 */
export const decideFeeSavingsCard = ({
  fees,
  assets,
  ...lookup
}: Lookup & FeeSavings): ResultWith<'vorlan-plus-fee-savings', FeeSavings> =>
  decide(
    lookup,
    fees >= LEAST_FEES_WORTH_SAVING && {
      key: 'vorlan-plus-fee-savings',
      data: { fees, assets },
    },
  );

/** Dollars that could earn as USDG. */
const CONVERTIBLE_TO_USDG = ['USDC', 'USDT'];

export function decideUSDGYieldCard(facts: {
  mayShowUpsell: boolean;
  mayShowConvert: boolean;
  isLoading: boolean;
  /** USDG can be traded, and pays this customer a reward. */
  isOffered: boolean;
  heldAssets: readonly string[];
  feeFreeAssets: readonly string[];
}): DiscoverCardResult<
  | { key: 'usdg-upsell' }
  | { key: 'usdg-convert'; data: { availableConvertableAsset: string; isFree: boolean } }
> {
  const { mayShowUpsell, mayShowConvert, heldAssets } = facts;
  if (!(mayShowUpsell || mayShowConvert)) return 'EMPTY';
  if (facts.isLoading) return 'LOADING';
  if (!facts.isOffered) return 'EMPTY';
  // Searches the constant and not the holdings, so its order decides: whoever holds both gets
  // USDC, however `heldAssets` is sorted.
  const held = CONVERTIBLE_TO_USDG.find((asset) => heldAssets.includes(asset));
  if (held && mayShowConvert) {
    const data = { availableConvertableAsset: held, isFree: facts.feeFreeAssets.includes(held) };
    return { key: 'usdg-convert', data };
  }
  // Also reached by a holder of USDC whose convert card is snoozed. Holding USDG rules out this
  // card but not the conversion above.
  return mayShowUpsell && !heldAssets.includes('USDG') ? { key: 'usdg-upsell' } : 'EMPTY';
}

export interface EarnOpportunity {
  id: string;
  asset: string;
  /** In percent. */
  apr_estimate: { high: string };
}

/**
 * Goes from the most specific permit to the general offer. The DeFi card asks for no holding, so
 * while it may show, the three cards below it are not reached.
 */
export function decideEarnCard(facts: {
  mayShow: Record<'btcVault' | 'defi' | 'autoEarn' | 'bonded' | 'opportunity', boolean>;
  isLoading: boolean;
  heldAssets: readonly string[];
  canActivateAutoEarn: boolean;
  bondedStrategies: readonly EarnOpportunity[];
}): DiscoverCardResult<
  | { key: 'btc-vault' | 'defi-earn' | 'auto-earn-upsell' | 'earn-bonded-upsell' }
  | { key: 'earn-eligible-bonded-assets'; data: { firstOpportunity: EarnOpportunity } }
> {
  const { mayShow, heldAssets, bondedStrategies } = facts;
  if (!Object.values(mayShow).includes(true)) return 'EMPTY';
  if (facts.isLoading) return 'LOADING';
  if (mayShow.btcVault && heldAssets.includes('BTC')) return { key: 'btc-vault' };
  if (mayShow.defi) return { key: 'defi-earn' };
  if (mayShow.autoEarn && facts.canActivateAutoEarn) return { key: 'auto-earn-upsell' };
  // The order of the strategies decides which held asset is presented, not the size of the
  // holding.
  const firstOpportunity = bondedStrategies.find(({ asset }) => heldAssets.includes(asset));
  if (firstOpportunity && mayShow.opportunity) {
    return { key: 'earn-eligible-bonded-assets', data: { firstOpportunity } };
  }
  // The general offer is for people who hold none of the bonded assets. Someone who holds one and
  // has snoozed the opportunity card gets 'EMPTY', not this offer instead.
  const hasOffer = !firstOpportunity && bondedStrategies.length > 0;
  return hasOffer && mayShow.bonded ? { key: 'earn-bonded-upsell' } : 'EMPTY';
}
