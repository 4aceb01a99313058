/*
 * Joins the home sections into the props of one list. Each item names its section, and rendering
 * and keys are handed back to that section through a map by id, so ids must be unique.
 */
import { getLogger } from '@frontend/logger';
import { useCallback, useLayoutEffect, useMemo, useRef } from 'react';
import type { HomeListItem, HomeListSection } from './HomeListSection';

const logger = getLogger('useHomeList');

/**
 * Prefixed with the section, so that rows of equal type in two sections aren't recycled into each
 * other.
 */
const getItemType = ({ section, type }: HomeListItem) => `${section}:${type}`;

/** One after another; a section that can't be refreshed doesn't keep the later ones from it. */
async function refresh(sections: readonly HomeListSection[]): Promise<void> {
  for (const { id, onRefresh } of sections) {
    // Without onRefresh the whole chain, catch included, is skipped.
    await onRefresh?.().catch((error: unknown) =>
      logger.warn(`${id} was not refreshed`, { error }),
    );
  }
}

/** Lays the sections end to end, for one list that recycles its rows. */
export function useHomeList(sections: readonly HomeListSection[]) {
  const latest = useRef(sections);
  // Runs after every render, so the two callbacks can keep their identity and still see the newest
  // sections.
  useLayoutEffect(() => {
    latest.current = sections;
  });
  // Picks the last section that has a handler, not simply the last one.
  const onEndReached = useCallback(
    () => latest.current.findLast((section) => section.onEndReached)?.onEndReached?.(),
    [],
  );
  const onRefresh = useCallback(() => refresh(latest.current), []);

  return useMemo(() => {
    const byId = new Map(sections.map((section) => [section.id, section]));
    return {
      data: sections.flatMap(({ items }) => items),
      renderItem: (info: { item: HomeListItem; index: number }) =>
        byId.get(info.item.section)?.renderItem(info) ?? null,
      keyExtractor(item: HomeListItem, index: number) {
        const section = byId.get(item.section);
        return section ? `${section.id}:${section.keyExtractor(item, index)}` : `unknown-${index}`;
      },
      getItemType,
      onEndReached,
      onRefresh,
    };
  }, [sections, onEndReached, onRefresh]);
}
