/*
 * Loads the sections laid out for one tab and draws them in a scroll view, with skeleton, empty
 * and failure states around it. Two things are refreshed separately: the layout through its query,
 * and the data within the sections through the refetch registry. Each section reports where it
 * lies, so that a link's target can be scrolled to.
 */
import { Layout, PullToRefresh, QueryState, Screen } from '@frontend/design-system-ui-kit-mobile';
import type { AssetTab } from '@frontend/explore-content';
import { usePullToRefresh, useVisibleEffect } from '@frontend/hooks';
import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import { TabBarPlaceHolder } from '../../components/TabBar';
import { SessionEndedNotice } from '../../customer/signIn';
import { TarselPermanentFooterBanner } from '../../markets/markets';

import { triggerRefetchForTab } from './data/refetchRegistry';
import { useGetExplore } from './data/useGetExplore';
import { CmsSection } from './sections/CmsSection';
import { getCmsSectionTestId } from './sections/ExploreSection';
import { ExploreTabSkeleton } from './sections/ExploreSkeletons';
import { SectionFrameContext } from './sections/sectionFrame';
import { useTranslation } from './texts';
import { type LinkedSection, useLinkedSection } from './useLinkedSection';

/**
 * The link props are picked from LinkedSection because they are passed on to useLinkedSection as
 * they are.
 */
interface ExploreTabProps extends Pick<LinkedSection, 'assetTab' | 'target' | 'onTargetShown'> {
  currentTab: AssetTab;
}

/** The sections that editors have laid out for one type of asset. */
export function ExploreTab({ assetTab, currentTab, ...link }: ExploreTabProps) {
  const { t } = useTranslation();
  const query = useGetExplore(assetTab, currentTab);
  const scroller = useRef<ScrollView>(null);
  // Hooks must run on every render, so this one is called before the sections have loaded and gets
  // undefined as long as there is no data.
  const placeSection = useLinkedSection({ ...link, assetTab, scroller, sections: query.data });
  // A pull refetches the layout regardless, but the sections' data only where it is due: with an
  // interval of 30 seconds, data fetched 20 seconds ago is left alone. Only the layout's promise
  // is returned, so the sections' fetches are not waited for.
  const pull = usePullToRefresh(() => {
    triggerRefetchForTab(assetTab);
    return query.refetch();
  }, query.isFetching);
  useScrollToTop(scroller);

  // Several tabs can be mounted at once, and each runs this effect; the check lets only the one on
  // show refetch.
  useVisibleEffect(() => {
    if (currentTab === assetTab) triggerRefetchForTab(assetTab);
  }, [currentTab, assetTab]);

  return (
    <QueryState
      empty={{ title: t('EXPLORE.EMPTY.TITLE'), body: t('EXPLORE.EMPTY.BODY') }}
      failure={{ title: t('EXPLORE.FAILURE.TITLE'), body: t('EXPLORE.FAILURE.BODY') }}
      name="Explore"
      query={query}
      size="screen"
      skeleton={<ExploreTabSkeleton tab={assetTab} />}
    >
      {(sections) => (
        <Screen.ScrollView
          ref={scroller}
          refreshControl={<PullToRefresh progressViewOffset={0} {...pull} />}
        >
          <Layout gap={8} spacingVertical={5}>
            <SessionEndedNotice spacingHorizontal={5} />
            {sections.map((section) => (
              <SectionFrameContext
                key={section._key}
                value={{
                  testID: getCmsSectionTestId(section),
                  // The position is relative to the parent view and is reported again when the
                  // layout changes, for example when a section above grows.
                  onLayout: ({ nativeEvent }) => placeSection(section._key, nativeEvent.layout.y),
                }}
              >
                <CmsSection exploreTab={assetTab} section={section} />
              </SectionFrameContext>
            ))}
          </Layout>
          <TarselPermanentFooterBanner />
          <TabBarPlaceHolder />
        </Screen.ScrollView>
      )}
    </QueryState>
  );
}
