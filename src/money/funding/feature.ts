/*
 * Registers the deposit links and the effect that clears funding data at sign-out. Both links need
 * an account and lead to the funding modal.
 */
import { navigationRef } from '../../base/navigation';
import { defineFeature } from '../../base/registry';

import { forgetFundingCustomer$ } from './forgetFundingCustomer';
import { handleFundingDeeplink, handleFundingFiatDeeplink } from './fundingLinks';

export const feature = defineFeature({
  links: {
    deposit: {
      route: 'FundingModal',
      needsAccount: true,
      open: ({ url, state }) =>
        handleFundingDeeplink({ url: { url }, navigation: navigationRef, state }),
    },
    'deposit-fiat': {
      route: 'FundingModal',
      needsAccount: true,
      open: () => handleFundingFiatDeeplink({ navigation: navigationRef }),
    },
  },
  effects: { fundingEffects: [forgetFundingCustomer$] },
});
