/*
 * Pairs the route names with their components; the keys are the names that navigation calls use.
 */
import { ExploreScreen } from './ExploreScreen';
import { UpcomingIposView } from './ipos/UpcomingIposView';
import { ExploreSectionListView } from './sections/ExploreSectionListView';
import { ExploreFullScreenVideo } from './video/ExploreFullScreenVideo';

export const screens = {
  Explore: ExploreScreen,
  ExploreFullScreenVideo,
  ExploreSectionListView,
  UpcomingIposView,
};
