/*
 * Registers the on-chain token feature: its routes, the link that opens a token, and the code to
 * load for its screens and at startup. Entry routes depend on the dexEnabled flag, while those for
 * an existing order don't, so an order stays reachable after the flag is turned off.
 */
import type { DexTransaction } from '@frontend/dex-trading';
import { getBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { type CallbackParam, openRoute } from '../../base/navigation';
import { defineFeature, screen, sheet, stack } from '../../base/registry';

import type { DexTradeType } from './define/prepareDexTradeExecution';
import type { DexReviewParams } from './review/params';

/** Without the flag, no control leads here. */
const offered = { when: () => getBooleanFlag('dexEnabled') };

export const routes = {
  root: {
    DexAsset: screen<{ tokenId: string; tab?: 'orders' }>({
      ...offered,
      // The first segment has to match the key under links below, whose handler reads the tokenId
      // back.
      link: ({ tokenId }) => ['token', tokenId],
    }),
    DexBuyIntroSheet: sheet<{ tokenId: string }>(offered),
    DexTrade: stack(offered),
    DexTransactionSheet: sheet<{ transaction: DexTransaction; symbol: string }>(offered),
    DexTransactions: screen<{ tokenId: string; symbol: string }>(offered),
    DexWalletCode: screen<{ email: string; onEntered: CallbackParam }>(offered),
    // Of an order that was sent while the tokens were on offer.
    DexOrder: screen<{ orderId: string; tokenId: string }>(),
    UnsettledDexOrderSheet: sheet<{ onClosed?: CallbackParam } | undefined>(),
  },
  DexTrade: {
    DexTradeDefine: screen<{ tradeType?: DexTradeType; tokenId: string }>(),
    DexReview: screen<DexReviewParams>(),
  },
};

export const feature = defineFeature({
  routes,
  // A dynamic import inside a function, so the screens load when this is called and not when the
  // feature is registered.
  screens: () => import('./screens'),
  links: {
    token: {
      route: 'DexAsset',
      // A link without a tokenId opens nothing.
      open: ({ segments: [tokenId] }) => tokenId && openRoute('DexAsset', { tokenId }),
    },
  },
  startup: () => import('./review/Startup'),
  promptRank: -1,
});
