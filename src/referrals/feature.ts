import { linkActions$ } from '../deeplinks/destinations';
import { defineFeature } from '../registry';
import { handleReferralCodeDeeplink } from '../rewards/rewardsSlice';

export const feature = defineFeature({
  links: {
    referral: {
      route: 'HomeTabs',
      open: ({ segments: [code] }) => linkActions$.next(handleReferralCodeDeeplink(code)),
    },
  },
});
