import { defineFeature, screen } from '../../base/registry';
import type { OrvaxAssetSelectionParams } from './assetSelection/params';
import { flags } from './flags';
import { forgetConversations$ } from './runtime/sessionStorage';

const isDevelopmentBuild = () => process.env.EXPO_PUBLIC_CATALOGUE === '1';

export const routes = {
  root: {
    /** Sends the `message` when there is one. */
    Orvax: screen<{ message?: string } | undefined>({ address: '/orvax' }),
    OrvaxAssetSelection: screen<OrvaxAssetSelectionParams>(),
    OrvaxToolComponentsPlayground: screen({ address: '/orvax/cards', when: isDevelopmentBuild }),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  links: { orvax: { route: 'Orvax' } },
  flags,
  effects: { orvaxEffects: [forgetConversations$] },
});
