/*
 * Carries out two of the agent's tools: one opens the Trade screen with an order filled in, the
 * other describes how a trade would be paid. Both read their arguments through readToolArgs first
 * and return FAILED if that gives nothing. The executor is made once, while assets and payment
 * methods arrive later, so the work is done in useLatestCallback functions.
 */
import { quoteSelector } from '@frontend/app-core';
import { usePaymentMethods } from '@frontend/cts-core';
import { parseDecimal } from '@frontend/formatting-core';
import { useLatestCallback, useWaitForValueChange } from '@frontend/hooks';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { ptlAssetsSelector } from '../../../base/observables';
import { buildTradeRouteParams, useTradeEntryChecks } from '../../../trading/trade';

import { OrvaxActionExecutor } from '../tools/actionExecutor';
import { readToolArgs } from '../tools/schemas';
import type { JsonObject, OrvaxActionResult } from '../tools/types';
import { describeTradeInfo } from './tradeInfo';

const FAILED: OrvaxActionResult = { outcome: 'failed', detail: 'invalid_arguments' };

/** Fills in an order. Only the customer can place it, on the trade's own screens. */
function useOpenTrade() {
  const navigation = useRootNavigation();
  const { runTradeEntryChecks } = useTradeEntryChecks();
  const offered = useSelector(ptlAssetsSelector);

  const open = useLatestCallback((args: JsonObject): OrvaxActionResult => {
    const order = readToolArgs('open_confirm_trade_sheet', args);
    // An amount that can't be parsed gives undefined here, so it fails just as zero and negative
    // ones do.
    if (!order || !parseDecimal(order.amount)?.gt(0)) return FAILED;
    // 'BTC/USD' gives 'BTC'; the part after the slash isn't used.
    const [name = ''] = order.pair.split('/');
    const known = offered?.find((one) => one.name === name);
    // A name can be unknown only once the list is there. Until then the order goes on to the entry
    // checks, with 'currency' as its class.
    if (offered && !known) return { outcome: 'unavailable', detail: 'unknown_asset' };
    const asset = { asset: name, asset_class: known?.asset_class ?? 'currency' };
    const options = { amount: { ...asset, amount: order.amount } };
    // Starts over from the arguments, so a second try looks the asset up in the list as it is by
    // then.
    const pressAgain = () => open(args);
    if (!runTradeEntryChecks(order.side, asset, options, pressAgain))
      return { outcome: 'unavailable' };
    const sides = { spend: asset, receive: asset };
    navigation.navigate('Trade', buildTradeRouteParams(order.side, sides, options));
    return { outcome: 'completed' };
  });
  return open;
}

function useTellTradeInfo() {
  const methods = usePaymentMethods({ displayAsset: useSelector(quoteSelector) });
  const waitForMethods = useWaitForValueChange({
    value: methods.isPending,
    // The wait ends when loading does, even if it failed; describeTradeInfo tells the two apart by
    // isError.
    compareFn: (isPending) => !isPending,
    intervalCall: { fn: () => undefined, every: 100 },
  });
  const tell = useLatestCallback((args: JsonObject): OrvaxActionResult => {
    const question = readToolArgs('request_trade_info', args);
    return question ? describeTradeInfo(methods, question) : FAILED;
  });
  return (args: JsonObject) => waitForMethods().then(() => tell(args));
}

/** What the agent may do on this device, for as long as the chat is open. */
export function useOrvaxActions(): OrvaxActionExecutor {
  const openTrade = useOpenTrade();
  const tellTradeInfo = useTellTradeInfo();
  // The initialiser runs on the first render only. The executor therefore stays the same object,
  // and the callback in useCreateOrvaxRuntime, which depends on it, stays the same too.
  const [executor] = useState(
    () =>
      new OrvaxActionExecutor({
        open_confirm_trade_sheet: async (args) => openTrade(args),
        request_trade_info: tellTradeInfo,
      }),
  );
  return executor;
}
