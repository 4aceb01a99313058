/*
 * Decides, from plain facts and without hooks or requests, whether a trade may start and where the
 * customer goes if not. `checkTradeEntry` chains the checks with `??`, so the first refusal wins:
 * the customer, then the asset, the balance and at last a bundle's intros. Undefined means that a
 * check found no obstacle. The order matters, as a signed-out customer must not be told about
 * balances first.
 */
import type { TradingAccess } from '@frontend/onboarding-mobile';
import type { AssetReference } from '@frontend/trading-utils';
import type { AssetUses } from '../../../markets/markets';
import type { InfoPanelMessage, InfoPanelParams } from '../panels/infoPanelParams';
import type { TradeType } from './params';

/** An asset as the lists pass it around. A bundle's `data` tells what it holds. */
export interface TradeEntryAsset extends AssetReference {
  data?: object;
}

export interface CustomerFacts {
  isSignedIn: boolean;
  access: TradingAccess;
}

/**
 * The optional facts may be undefined, which counts as no.
 */
export interface BundleFacts {
  canOnboardForTokenizedAssets: boolean;
  canOnboardForEquities: boolean;
  canTradeEquities: boolean;
  canOnboardForEquitiesBundles?: boolean;
  hasSeenTokenizedUnlockIntro: boolean;
  shouldTakeToBanner?: boolean;
  shouldTakeToIntro?: boolean;
}

export interface EntryFacts
  extends CustomerFacts,
    BundleFacts,
    Pick<AssetUses, 'canBuy' | 'canSell'> {
  isPDTRestricted: boolean;
  /** In the instant-trade list, or `STATUS_LOADING` until that has come. */
  status: string | undefined;
  hasBalanceToSell: boolean;
  /** What is held of the asset earns, or is kept for something else. */
  isAllLocked: boolean;
  hasBalanceToConvert: boolean;
  /** What these three say may be old: it decides which form opens, and refuses none. */
  areBalancesAskedAnew: boolean;
}

/**
 * Lets a list that is still loading be told from an asset that is missing in it, whose status is
 * undefined.
 */
export const STATUS_LOADING = 'loading';

/**
 * A status without an entry here ends as ASSET_NOT_AVAILABLE, apart from those that `checkStatus`
 * handles itself.
 */
const STATUS_MESSAGES: Record<string, InfoPanelMessage | undefined> = {
  'temporarily-disabled': 'TEMPORARILY_UNAVAILABLE',
};

type Intro =
  | 'TokenizedAssetsIntro'
  | 'EquitiesIntro'
  | 'TokenizedAssetsBundlesUnlockIntro'
  | 'TokenizedAssetsBundlesRequireHoldexOnboarding'
  | 'EquitiesBundlesIntro'
  | 'BundlesOnboardingIntro'
  | 'BundlesUnlockIntroScreen';

/** Where a customer is sent in place of the trade. */
export type Refusal =
  | {
      to:
        | 'signIn'
        | 'onboarding'
        | 'verification'
        | 'dayTraderNotice'
        | 'delistingNotice'
        | 'stillLoading';
    }
  | { to: 'intro'; intro: Intro }
  | { to: 'infoPanel'; params: InfoPanelParams };

const intro = (name: Intro): Refusal => ({ to: 'intro', intro: name });
const infoPanel = (params: InfoPanelParams): Refusal => ({ to: 'infoPanel', params });

/**
 * Also the base of the list below, so a class added here becomes subject to the status check too.
 */
export const CONVERTIBLE_ASSET_CLASSES: readonly string[] = ['currency', 'tokenized_asset'];
const INSTANT_TRADE_CLASSES: readonly string[] = [...CONVERTIBLE_ASSET_CLASSES, 'bundle'];

export const isConvertDefineSupportedAsset = (asset: AssetReference | undefined): boolean =>
  asset !== undefined && CONVERTIBLE_ASSET_CLASSES.includes(asset.asset_class);

/**
 * Any access other than 'unverified' and 'active' leads to verification: 'coolOff' does, for
 * example.
 */
export function checkCustomer(facts: CustomerFacts): Refusal | undefined {
  if (!facts.isSignedIn) return { to: 'signIn' };
  if (facts.access === 'unverified') return { to: 'onboarding' };
  return facts.access === 'active' ? undefined : { to: 'verification' };
}

function checkStatus(
  { asset, asset_class }: AssetReference,
  status: string | undefined,
): Refusal | undefined {
  // Equities aren't in the list, so a stock passes whatever its status is.
  if (!INSTANT_TRADE_CLASSES.includes(asset_class) || status === 'tradable') return undefined;
  if (status === STATUS_LOADING) return { to: 'stillLoading' };
  if (status === 'soon')
    return infoPanel({ message: 'COMING_SOON', params: { asset, assetClass: asset_class } });
  return infoPanel({ message: STATUS_MESSAGES[status ?? ''] ?? 'ASSET_NOT_AVAILABLE' });
}

/**
 * A bundle without data or allocations holds nothing, and the intros for its contents are skipped.
 */
function holds(bundle: TradeEntryAsset | undefined, assetClass: string): boolean {
  const { allocations = [] } = (bundle?.data ?? {}) as {
    allocations?: { asset: Partial<AssetReference> }[];
  };
  return allocations.some(({ asset }) => asset.asset_class === assetClass);
}

export function checkBundleIntros(
  tradeType: TradeType,
  bundle: TradeEntryAsset | undefined,
  facts: BundleFacts,
): Refusal | undefined {
  // Selling is never held up by an intro, even where the customer can't trade equities.
  if (tradeType === 'sell') return undefined;
  if (holds(bundle, 'tokenized_asset')) {
    // The unlock intro comes before the onboarding, so a customer who needs both sees the unlock
    // first.
    if (!facts.hasSeenTokenizedUnlockIntro) return intro('TokenizedAssetsBundlesUnlockIntro');
    if (facts.canOnboardForTokenizedAssets)
      return intro('TokenizedAssetsBundlesRequireHoldexOnboarding');
  }
  // Not an alternative to the block above: a bundle that holds both classes has to pass both.
  if (holds(bundle, 'equity')) {
    if (facts.canOnboardForEquities) return intro('EquitiesIntro');
    if (facts.canOnboardForEquitiesBundles) return intro('EquitiesBundlesIntro');
    if (!facts.canTradeEquities) return infoPanel({ message: 'ASSET_NOT_AVAILABLE' });
  }
  if (facts.shouldTakeToBanner) return intro('BundlesOnboardingIntro');
  return facts.shouldTakeToIntro ? intro('BundlesUnlockIntroScreen') : undefined;
}

/** The application that a first purchase of shares needs. */
export function checkStockAccount(
  { asset_class }: AssetReference,
  facts: Pick<EntryFacts, 'canOnboardForTokenizedAssets' | 'canOnboardForEquities'>,
): Refusal | undefined {
  // Each class looks at its own fact, so a customer who could still apply for equities isn't
  // stopped from trading a token.
  if (asset_class === 'tokenized_asset' && facts.canOnboardForTokenizedAssets)
    return intro('TokenizedAssetsIntro');
  return asset_class === 'equity' && facts.canOnboardForEquities
    ? intro('EquitiesIntro')
    : undefined;
}

function checkAsset(
  tradeType: TradeType,
  asset: TradeEntryAsset,
  facts: EntryFacts,
): Refusal | undefined {
  const isEquity = asset.asset_class === 'equity';
  // The application goes before the other obstacles: a restricted day trader who sells a stock but
  // has yet to apply gets EquitiesIntro, not the notice.
  const application = checkStockAccount(asset, facts);
  if (application) return application;
  if (tradeType === 'sell' && isEquity && facts.isPDTRestricted) return { to: 'dayTraderNotice' };
  // A conversion goes by `canBuy`, like a buy. A coin that can be sold but not bought passes for a
  // sell and gets the delisting notice for a conversion.
  if (!(tradeType === 'sell' ? facts.canSell : facts.canBuy)) return { to: 'delistingNotice' };
  return checkStatus(asset, facts.status);
}

function checkBalance(tradeType: TradeType, facts: EntryFacts): Refusal | undefined {
  if (facts.areBalancesAskedAnew) return undefined;
  // Buys have no branch here: a customer who holds nothing may still buy.
  if (tradeType === 'sell' && !facts.hasBalanceToSell)
    return infoPanel({ message: facts.isAllLocked ? 'SELL_LOCKED' : 'SELL_NO_BALANCE' });
  if (tradeType === 'convert' && !facts.hasBalanceToConvert)
    return infoPanel({ message: 'CONVERT_NO_BALANCE' });
  return undefined;
}

/** The first thing that stands in the way of a trade, or nothing when it may start. */
export const checkTradeEntry = (
  tradeType: TradeType,
  asset: TradeEntryAsset | undefined,
  facts: EntryFacts,
): Refusal | undefined =>
  checkCustomer(facts) ??
  (asset && checkAsset(tradeType, asset, facts)) ??
  checkBalance(tradeType, facts) ??
  (asset?.asset_class === 'bundle' ? checkBundleIntros(tradeType, asset, facts) : undefined);
