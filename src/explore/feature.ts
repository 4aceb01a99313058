/*
 * Registers the explore flags and a deep link whose path segments are turned into the parameters
 * of the `Explore` route.
 */
import { openRoute } from '../navigation';
import { defineFeature } from '../registry';
import { handleExploreMainTabs } from './exploreLinks';
import { flags } from './flags';

export const feature = defineFeature({
  links: {
    explore: {
      route: 'Explore',
      open: ({ segments }) => openRoute('Explore', handleExploreMainTabs(segments)),
    },
  },
  flags,
});
