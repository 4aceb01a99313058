import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';

/** Whether the search opens among the assets of the tab on show, or among all. */
export const useExploreSearchView = (): boolean => useBooleanFlag('exploreSearchViewAcs');
