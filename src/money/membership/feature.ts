import { defineFeature, screen, sheet, sheets } from '../../base/registry';
import { flags } from './flags';

interface JoinParams {
  /** As a step of a new customer's first days, which goes on afterwards. */
  withinOnboardingEngageFlow?: boolean;
  isSpecialEventPlan?: boolean;
}

export const routes = {
  root: {
    /** Where every entry leads: it goes on to joining or to managing. */
    SubscriptionPlans: screen(),
    SubscriptionPlansCancel: screen(),
    SubscriptionPlansJoin: screen<JoinParams | undefined>(),
    SubscriptionPlansManage: screen({ address: '/membership' }),
    SubscriptionFeedbackFullSheet: sheet(),
    ...sheets('KoinlyBenefitSheet', 'SubscriptionPlansManageOnOtherPlatform'),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  startup: () => import('./Startup'),
  links: { membership: { route: 'SubscriptionPlans' } },
  flags,
});
