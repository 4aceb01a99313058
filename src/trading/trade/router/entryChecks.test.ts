/** @jest-environment node */
import {
  checkTradeEntry,
  type EntryFacts,
  STATUS_LOADING,
  type TradeEntryAsset,
} from './entryChecks';
import { getFirstScreen } from './firstScreen';
import type { TradeType } from './params';

/**
 * With these facts nothing stands in the way, so a row names just what it changes. The optional
 * bundle facts are left out and count as false.
 */
const READY: EntryFacts = {
  isSignedIn: true,
  access: 'active',
  canOnboardForTokenizedAssets: false,
  canOnboardForEquities: false,
  canTradeEquities: true,
  hasSeenTokenizedUnlockIntro: true,
  isPDTRestricted: false,
  canBuy: true,
  canSell: true,
  status: 'tradable',
  hasBalanceToSell: true,
  isAllLocked: false,
  hasBalanceToConvert: true,
  areBalancesAskedAnew: false,
};

/**
 * The three classes take different paths through the checks: a stock's status isn't looked at,
 * while a coin's and a token's are.
 */
const coin = { asset: 'BTC', asset_class: 'currency' };
const stock = { asset: 'ALDV', asset_class: 'equity' };
const token = { asset: 'ALDVx', asset_class: 'tokenized_asset' };
/**
 * Has the shape that `holds` reads, data.allocations[].asset, with a single holding whose class
 * decides which intros apply.
 */
const bundleOf = (asset: object) => ({
  asset: 'MIX',
  asset_class: 'bundle',
  data: { allocations: [{ asset }] },
});

// Rows with several obstacles pin the order of the checks: the first customer is signed out,
// unverified and can't buy, and must be sent to sign in. Rows that expect undefined pin what must
// not refuse, such as a day trader's restriction on a buy, or a missing status where no asset is
// chosen yet. Keep such rows when the checks are reordered, since a row with one obstacle wouldn't
// notice the change.
test.each<[TradeType, TradeEntryAsset | undefined, Partial<EntryFacts>, string | undefined]>([
  ['buy', coin, { isSignedIn: false, access: 'unverified', canBuy: false }, 'signIn'],
  ['buy', coin, { access: 'unverified' }, 'onboarding'],
  ['sell', coin, { access: 'coolOff', hasBalanceToSell: false }, 'verification'],
  ['buy', token, { canOnboardForTokenizedAssets: true }, 'TokenizedAssetsIntro'],
  ['sell', stock, { canOnboardForEquities: true, isPDTRestricted: true }, 'EquitiesIntro'],
  ['sell', stock, { isPDTRestricted: true }, 'dayTraderNotice'],
  ['buy', stock, { isPDTRestricted: true, status: undefined }, undefined],
  ['convert', coin, { canBuy: false, status: 'soon' }, 'delistingNotice'],
  ['sell', coin, { canBuy: false }, undefined],
  ['sell', coin, { canBuy: false, canSell: false }, 'delistingNotice'],
  ['buy', coin, { status: 'soon' }, 'COMING_SOON'],
  ['buy', token, { status: 'temporarily-disabled' }, 'TEMPORARILY_UNAVAILABLE'],
  ['sell', coin, { status: undefined, hasBalanceToSell: false }, 'ASSET_NOT_AVAILABLE'],
  ['buy', coin, { status: STATUS_LOADING }, 'stillLoading'],
  ['buy', undefined, { status: undefined, hasBalanceToSell: false }, undefined],
  ['sell', undefined, { hasBalanceToSell: false }, 'SELL_NO_BALANCE'],
  ['sell', coin, { hasBalanceToSell: false, areBalancesAskedAnew: true }, undefined],
  ['sell', coin, { hasBalanceToSell: false, isAllLocked: true }, 'SELL_LOCKED'],
  ['convert', undefined, { hasBalanceToConvert: false }, 'CONVERT_NO_BALANCE'],
  [
    'convert',
    bundleOf(token),
    { hasSeenTokenizedUnlockIntro: false },
    'TokenizedAssetsBundlesUnlockIntro',
  ],
  [
    'buy',
    bundleOf(token),
    { canOnboardForTokenizedAssets: true },
    'TokenizedAssetsBundlesRequireHoldexOnboarding',
  ],
  ['buy', bundleOf(stock), { canOnboardForEquitiesBundles: true }, 'EquitiesBundlesIntro'],
  ['buy', bundleOf(stock), { canTradeEquities: false }, 'ASSET_NOT_AVAILABLE'],
  [
    'buy',
    bundleOf(coin),
    { shouldTakeToBanner: true, shouldTakeToIntro: true },
    'BundlesOnboardingIntro',
  ],
  ['buy', bundleOf(coin), { shouldTakeToIntro: true }, 'BundlesUnlockIntroScreen'],
  ['sell', bundleOf(stock), { shouldTakeToIntro: true, canTradeEquities: false }, undefined],
])('%s %j with %j leads to %s', (tradeType, asset, facts, expected) => {
  const refusal = checkTradeEntry(tradeType, asset, { ...READY, ...facts });
  // The expected column holds one name for three kinds of refusal, so the field to compare depends
  // on the kind: the intro's name, the panel's message, or `to` itself. Without a refusal the last
  // branch compares undefined with undefined.
  if (refusal?.to === 'intro') expect(refusal.intro).toBe(expected);
  else if (refusal?.to === 'infoPanel') expect(refusal.params.message).toBe(expected);
  else expect(refusal?.to).toBe(expected);
});

// For a sell the asset must land on the spending side, and the success handler must be gone from
// the screen's params.
test('the flow starts at the define view once it has its asset, else at the search', () => {
  expect(
    getFirstScreen({
      tradeType: 'sell',
      contextualAsset: 'ALDV',
      assetClass: 'equity',
      UNSAFE_handleSuccessNavigate: jest.fn(),
    }),
  ).toEqual({
    name: 'Define',
    params: { tradeType: 'sell', spendAsset: 'ALDV', spendAssetClass: 'equity' },
  });
  // A conversion starts at the define view even without an asset.
  expect(getFirstScreen({ tradeType: 'convert' }).name).toBe('Define');
  // The amount's own asset, USD, doesn't count as the traded one, so this buy still starts at the
  // search, which carries the amount along for the define view.
  const amount = { amount: '5', asset: 'USD', asset_class: 'currency' };
  expect(getFirstScreen({ tradeType: 'buy', amount })).toEqual({
    name: 'Search',
    params: { variant: 'buy', defineParams: { tradeType: 'buy', amount } },
  });
});
