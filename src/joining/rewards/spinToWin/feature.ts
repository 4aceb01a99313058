/*
 * Registers the spin game's routes, its lazily loaded screens and its link, with the routes tied
 * to one experiment flag.
 */
import { getStringFlag } from '@frontend/monorepo-feature-flags-legacy';
import { openRoute } from '../../../base/navigation';
import { defineFeature, screen } from '../../../base/registry';

/**
 * A function, so the flag is read when asked and not on import. Any variant other than 'A' gives
 * false.
 */
const when = () => getStringFlag('rewardsSpinToWinExperiment') === 'A';

export const routes = {
  root: {
    SpinGamePrimer: screen<{ source: 'discoverCard' | 'rewardsHub' | 'trade' } | undefined>({
      address: '/rewards/spin',
      when,
    }),
    SpinGame: screen({ when }),
    SpinGameCalendar: screen({ address: '/rewards/spin-calendar', when }),
    /** A step of a new customer’s first days. */
    SpinToWinInfoViewOnboardingFlow: screen({ when }),
  },
};

export const feature = defineFeature({
  routes,
  // Loaded on demand, which keeps the game's code out of the start.
  screens: () => import('./screens'),
  links: {
    spin: {
      route: 'SpinGamePrimer',
      // A first segment of 'calendar' opens the calendar; another one, or none, leads to the
      // primer.
      open: ({ segments: [which] }) =>
        openRoute(which === 'calendar' ? 'SpinGameCalendar' : 'SpinGamePrimer'),
    },
  },
});
