/*
 * Registers the trade chat with the app: its routes, flags and effects, with the chat's own
 * address open only while the `tradeChatAI` flag is on.
 */
import { getBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { defineFeature, screen, sheet, sheets } from '../../base/registry';
import { flags } from './flags';
import { forgetTradeChat$ } from './store/storage';

export const routes = {
  root: {
    TradeChatAI: screen({ address: '/trade-chat', when: () => getBooleanFlag('tradeChatAI') }),
    SourcesBottomSheet: sheet<{ messageId: string }>(),
    ...sheets('TradeChatAIDisclaimerBottomSheet'),
  },
};

export const feature = defineFeature({
  routes,
  // The import sits in a function, so the screens load when it is called, not at registration.
  screens: () => import('./screens'),
  flags,
  effects: { tradeChatEffects: [forgetTradeChat$] },
});
