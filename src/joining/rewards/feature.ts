/*
 * Registers what rewards add to the app as a whole: a notification sheet, state with its effects,
 * and a start-up module. The first import binds no names and is there for its side effects; it
 * stands at the top so that it is evaluated before the imports below it.
 */
import './setUpRewards';
import { rewardReducer } from '@frontend/rewards-mobile';
import { defineFeature, sheet } from '../../base/registry';
import { rewardsEffects } from './rewardsEffects';
import { rewardsReducer } from './rewardsSlice';

export const routes = {
  root: {
    /** `endsAt` is the end of the grace period, in milliseconds since the epoch. */
    GracePeriodNotification: sheet<{
      planName: string;
      type: 'gracePeriod' | 'clawBack';
      endsAt?: number;
    }>(),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  // Like the screens, loaded only when called, whereas the reducers and effects are imported with
  // this module and exist at registration.
  startup: () => import('./Startup'),
  promptRank: 20,
  reducers: { reward: rewardReducer, rewards: rewardsReducer },
  effects: { rewardsEffects },
});
