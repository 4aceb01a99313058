/*
 * Registers the explore tab, its three further screens and its deep link. A link's segments become
 * the tab's parameters, and segments that name no known tab still open it, with the filter "all"
 * alone.
 */
import { openRoute } from '../../base/navigation';
import { defineFeature, modal, screen, tab } from '../../base/registry';
import type { SectionListParams } from '../home';

import { type ExploreLink, handleExploreMainTabs } from './exploreLinks';
import { flags } from './flags';
import type { FullScreenVideoParams } from './video/VideoWords';

export const routes = {
  HomeTabs: { Explore: tab<ExploreLink | undefined>({ order: 35, address: '/explore' }) },
  root: {
    ExploreFullScreenVideo: modal<FullScreenVideoParams>({ access: 'everybody' }),
    ExploreSectionListView: screen<SectionListParams>({ access: 'everybody' }),
    UpcomingIposView: screen({ access: 'everybody' }),
  },
};

export const feature = defineFeature({
  routes,
  // Imported on demand, so that registering the feature does not load its screens.
  screens: () => import('./screens'),
  links: {
    explore: {
      route: 'Explore',
      open: ({ segments }) => openRoute('Explore', handleExploreMainTabs(segments)),
    },
  },
  flags,
});
