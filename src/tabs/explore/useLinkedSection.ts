import type { AssetTab, ContentSection } from '@frontend/explore-content';
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useRootNavigation } from '../../base/navigation';
import type { ExploreLink } from './exploreLinks';
import { findLinkedPlace } from './findLinkedPlace';

export interface LinkedSection {
  sections: readonly ContentSection[] | undefined;
  assetTab: AssetTab;
  /** What a link means in this tab, until it has been shown. */
  target: ExploreLink | undefined;
  onTargetShown: () => void;
  scroller: RefObject<ScrollView | null>;
}

/** Goes where a link leads once that is there. It is told where each section lies. */
export function useLinkedSection({
  sections,
  assetTab,
  target,
  onTargetShown,
  scroller,
}: LinkedSection) {
  const navigation = useRootNavigation();
  const places = useRef(new Map<string, number>());
  const linked = target && sections && findLinkedPlace(sections, target, assetTab);

  function show() {
    if (!target || !sections) return;
    const place = linked && places.current.get(linked.key);
    // It may yet be laid out.
    if (linked && !linked.list && place === undefined) return;
    if (linked?.list) navigation.navigate('ExploreSectionListView', linked.list);
    else if (place !== undefined) scroller.current?.scrollTo({ y: place });
    onTargetShown();
  }
  const onTarget = useEffectEvent(show);
  useEffect(() => {
    if (target && sections) onTarget();
  }, [target, sections]);

  return function placeSection(key: string, top: number): void {
    places.current.set(key, top);
    if (key === linked?.key) show();
  };
}
