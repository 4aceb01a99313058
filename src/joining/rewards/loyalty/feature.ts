/*
 * Declares the loyalty routes, all behind one gate, and the link that leads to the first of them;
 * the components come through a dynamic import.
 */
import type { LoyaltyLevel } from '@frontend/rewards-core';
import { checkGate } from '@frontend/statsig';
import { defineFeature, screen } from '../../../base/registry';

/**
 * A function, so the gate is read whenever it is asked and not once as the module loads. Asking
 * logs no exposure.
 */
const when = () => checkGate('enable_loyalty', { disableExposureLog: true });

export const routes = {
  root: {
    Loyalty: screen({ address: '/rewards/points', when }),
    LoyaltyFaq: screen({ when }),
    LoyaltyBenefitsPreview: screen<{ level: LoyaltyLevel; isActive: boolean }>({ when }),
  },
};

export const feature = defineFeature({
  routes,
  // The module's keys have to match the route names above.
  screens: () => import('./screens'),
  links: { loyalty: { route: 'Loyalty' } },
});
