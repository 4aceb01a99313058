/*
 * Turns a press on a trade button into either the opened "Trade" flow or the screen that answers a
 * refusal. The facts about customer and asset go through a check, its refusal goes to `passes`,
 * and the flow opens only if there was none. One hook takes the asset with the press, for lists;
 * another is bound to one asset and builds on the first; the last checks just the customer and a
 * delisting.
 */
import { useLatestCallback } from '@frontend/hooks';
import { useRootNavigation } from '../../../base/navigation';
import {
  checkBundleIntros,
  checkCustomer,
  checkTradeEntry,
  isConvertDefineSupportedAsset,
  type TradeEntryAsset,
} from './entryChecks';
import { buildTradeRouteParams, type TradeOptions, type TradeType } from './params';
import { useCustomerFacts, useEntryFacts } from './useEntryFacts';
import { useRefuse } from './useRefuse';

/** For a list, which learns the asset only with the press. False: something else has opened. */
export function useTradeEntryChecks() {
  const readFacts = useEntryFacts();
  const { usesOf, passes } = useRefuse();
  // A press that had to wait for the facts is repeated with those of then.
  const run = useLatestCallback(
    (
      check: typeof checkTradeEntry,
      tradeType: TradeType,
      asset?: TradeEntryAsset,
      options?: TradeOptions,
      pressAgain?: () => unknown,
    ) => {
      // `readFacts` leaves out what the asset may be used for; `usesOf` adds that from its
      // delisting.
      const facts = { ...readFacts(asset), ...usesOf(asset) };
      // No list has a share before its company is listed.
      if (options?.isIpo) facts.status = 'tradable';
      return passes(check(tradeType, asset, facts), asset, options, pressAgain);
    },
  );
  return {
    runTradeEntryChecks: run.bind(null, checkTradeEntry),
    runBundleIntroChecks: run.bind(null, checkBundleIntros),
    // Also true while the balances are unknown. Without an asset, it tells whether anything but
    // the cash currency is held.
    isHeld: (asset?: TradeEntryAsset) => readFacts(asset).hasBalanceToSell,
  };
}

/** The way into every trade. Each callback says whether the flow opened, or something else did. */
export function useTradeCallbacks(asset?: TradeEntryAsset) {
  const navigation = useRootNavigation();
  const checks = useTradeEntryChecks();
  const runTradeEntryChecks = (tradeType: TradeType = 'buy') =>
    checks.runTradeEntryChecks(tradeType, asset);
  const runBundleIntroChecks = (tradeType: TradeType = 'buy') =>
    checks.runBundleIntroChecks(tradeType, asset);

  // A buy or a sale gets the asset on both sides, as `buildTradeRouteParams` picks the one it
  // needs. A conversion spends what is held and receives what isn't: with 0.5 BTC held, BTC is
  // spent; with 0, it is received. An unsupported asset leaves both sides open.
  function sidesOf(tradeType: TradeType) {
    if (tradeType !== 'convert') return { spend: asset, receive: asset };
    if (!isConvertDefineSupportedAsset(asset)) return {};
    return checks.isHeld(asset) ? { spend: asset } : { receive: asset };
  }

  const start = (tradeType: TradeType) => (options?: TradeOptions) => {
    // Goes through the checks again and not straight to the flow, since the fact that was missing
    // may itself refuse the trade.
    const pressAgain = () => start(tradeType)(options);
    if (!checks.runTradeEntryChecks(tradeType, asset, options, pressAgain)) return false;
    navigation.navigate('Trade', buildTradeRouteParams(tradeType, sidesOf(tradeType), options));
    return true;
  };

  return {
    buy: start('buy'),
    sell: start('sell'),
    convert: start('convert'),
    runTradeEntryChecks,
    runBundleIntroChecks,
  };
}

export function useBuyCryptoCallback({ asset }: { asset: string }) {
  const navigation = useRootNavigation();
  const receive = { asset, asset_class: 'currency' };
  const { usesOf, passes } = useRefuse();
  const remedy = checkCustomer(useCustomerFacts());
  const buy = useLatestCallback((): boolean => {
    // The customer's own remedy comes first, so a delisting is shown only to someone who may
    // trade.
    const refusal = remedy ?? (usesOf(receive).canBuy ? undefined : { to: 'delistingNotice' });
    if (!passes(refusal, receive, undefined, () => buy())) return false;
    navigation.navigate('Trade', buildTradeRouteParams('buy', { receive }));
    return true;
  });
  // `willRemediate` covers the customer alone: with a delisted asset it can be false and `buy`
  // still returns false.
  return { willRemediate: remedy !== undefined, buy };
}
