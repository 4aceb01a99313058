/*
 * Registers the home feature: its tab, a list screen and a sheet with their parameters, its flags,
 * and a `home` link to the tab.
 */
import { defineFeature, screen, sheet, tab } from '../../base/registry';
import type { FilteredListParams } from './explore/filterList';
import { flags } from './flags';
import type { StarterGuideId } from './ftue/starterGuide';

export const routes = {
  HomeTabs: { Home: tab({ order: 10 }) },
  root: {
    SimpleFilteredAssetList: screen<FilteredListParams>({ access: 'everybody' }),
    StarterGuideSheet: sheet<{ itemId: StarterGuideId }>(),
  },
};

export const feature = defineFeature({
  routes,
  flags,
  // Imported inside functions, so that registering the feature does not load these modules.
  screens: () => import('./screens'),
  startup: () => import('./startup/Startup'),
  promptRank: 10,
  links: { home: { route: 'Home' } },
});
