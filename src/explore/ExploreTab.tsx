/*
 * Shows the CMS sections of one asset tab in a scroll view, and carries out a link that points
 * into them. Until the query has sections, a skeleton or a failure with a retry stands in their
 * place. A link is matched to a section, which is then opened as a list or scrolled to. Scrolling
 * needs the section's position, so the link is tried both when the target or the sections arrive
 * and when the linked section is laid out.
 */
import {
  FailureMessage,
  Layout,
  PullToRefresh,
  Screen,
  StateMessage,
} from '@frontend/design-system-ui-kit-mobile';
import type { AssetTab } from '@frontend/explore-content';
import { useVisibleEffect } from '@frontend/hooks';
import { useScrollToTop } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { TabBarPlaceHolder } from '../components/TabBar';
import { TarselPermanentFooterBanner } from '../markets';
import { useRootNavigation } from '../navigation';
import { triggerRefetchForTab } from './data/refetchRegistry';
import { useGetExplore } from './data/useGetExplore';
import type { ExploreLink } from './exploreLinks';
import { findLinkedPlace } from './findLinkedPlace';
import { CmsSection } from './sections/CmsSection';
import { getCmsSectionTestId } from './sections/ExploreSection';
import { ExploreTabSkeleton } from './sections/ExploreSkeletons';
import { SectionFrameContext } from './sections/sectionFrame';
import { useTranslation } from './texts';

interface ExploreTabProps {
  assetTab: AssetTab;
  currentTab: AssetTab;
  /** What a link means in this tab, until it has been shown. */
  target: ExploreLink | undefined;
  onTargetShown: () => void;
}

/** The sections that editors have laid out for one type of asset. */
export function ExploreTab({ assetTab, currentTab, target, onTargetShown }: ExploreTabProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { data: sections, isError, isPaused, refetch } = useGetExplore(assetTab, currentTab);
  const scroller = useRef<ScrollView>(null);
  // The top of each section by its `_key`, filled in by layout events. It is a ref because a new
  // position changes nothing that is drawn.
  const places = useRef(new Map<string, number>());
  const [isPulled, setIsPulled] = useState(false);
  useScrollToTop(scroller);

  useVisibleEffect(() => {
    // Only the tab on show refetches; one that is mounted beside it does nothing here.
    if (currentTab === assetTab) triggerRefetchForTab(assetTab);
  }, [currentTab, assetTab]);

  const linked = target && sections && findLinkedPlace(sections, target, assetTab);
  // A linked list opens, and a known position is scrolled to. A link that matches no section moves
  // nothing but still counts as shown, so it doesn't stay pending.
  function showTarget() {
    if (!target || !sections) return;
    const place = linked && places.current.get(linked.key);
    // It may yet be laid out.
    if (linked && !linked.list && place === undefined) return;
    if (linked?.list) navigation.navigate('ExploreSectionListView', linked.list);
    else if (place !== undefined) scroller.current?.scrollTo({ y: place });
    onTargetShown();
  }
  // The effect event sees the latest `linked` and `onTargetShown`, so the effect below can depend
  // on the target and the sections alone.
  const onTarget = useEffectEvent(showTarget);
  useEffect(() => {
    if (target && sections) onTarget();
  }, [target, sections]);

  function placeSection(key: string, top: number) {
    places.current.set(key, top);
    // Completes a link that was waiting for this position: if its section is laid out at 640, the
    // view scrolls to y = 640. The position must be stored first, because `showTarget` reads it
    // from the map.
    if (key === linked?.key) showTarget();
  }

  async function pull() {
    setIsPulled(true);
    triggerRefetchForTab(assetTab);
    // The spinner follows the section query alone. The refetch started on the line before isn't
    // awaited.
    await refetch();
    setIsPulled(false);
  }

  if (!sections) {
    // A paused query with no data, as when the device is offline, shows the failure instead of an
    // endless skeleton. Sections already loaded stay on screen even if a later fetch fails.
    return isError || isPaused ? (
      <FailureMessage
        body={t('EXPLORE.FAILURE.BODY')}
        onRetry={() => void refetch()}
        size="screen"
        title={t('EXPLORE.FAILURE.TITLE')}
      />
    ) : (
      <ExploreTabSkeleton tab={assetTab} />
    );
  }
  return (
    <Screen.ScrollView
      ref={scroller}
      refreshControl={
        <PullToRefresh onRefresh={() => void pull()} progressViewOffset={0} refreshing={isPulled} />
      }
    >
      <Layout gap={8} spacingVertical={5}>
        {sections.map((section) => (
          <SectionFrameContext
            key={section._key}
            value={{
              testID: getCmsSectionTestId(section),
              onLayout: ({ nativeEvent }) => placeSection(section._key, nativeEvent.layout.y),
            }}
          >
            <CmsSection exploreTab={assetTab} section={section} />
          </SectionFrameContext>
        ))}
        {sections.length === 0 && (
          <StateMessage
            body={t('EXPLORE.EMPTY.BODY')}
            size="screen"
            title={t('EXPLORE.EMPTY.TITLE')}
          />
        )}
      </Layout>
      <TarselPermanentFooterBanner />
      <TabBarPlaceHolder />
    </Screen.ScrollView>
  );
}
