/*
 * Loads the editors' screen for coming listings and draws its featured sections. The hook wraps
 * the query with a refetch of stale content, and the component turns the answer into a
 * placeholder, sections or nothing.
 */
import { Foundation } from '@frontend/design-system-core';
import { Layout, Skeleton } from '@frontend/design-system-ui-kit-mobile';
import { useGetScreenById } from '@frontend/explore-content';
import { useVisibleEffect } from '@frontend/hooks';
import { type ExploreCmsSection, useConsumerContent } from '../../content';

import { FeaturedSection } from '../featured/FeaturedSection';
import { useFeaturedItemDimensions } from '../featured/measures';

/**
 * The flag is passed to the query and also guards the refetch below, because a manual refetch in
 * React Query runs even when the query is disabled.
 */
export function useGetUpcomingIposScreen({ enabled = true }: { enabled?: boolean } = {}) {
  const query = useGetScreenById({ ...useConsumerContent(), id: 'UpcomingIPOs', enabled });
  const { isStale, refetch } = query;
  useVisibleEffect(() => {
    // A fetch that is under way, such as the first, is joined and not repeated.
    if (enabled && isStale) void refetch({ cancelRefetch: false });
  }, [enabled, isStale, refetch]);
  return query;
}

/** What editors say of the coming listings; nothing where they say nothing. */
export function UpcomingIposViewContentCms() {
  const { data, isLoading } = useGetUpcomingIposScreen();
  // The placeholder is as tall as a featured item, so the listings below shift less when the
  // content arrives.
  const { height } = useFeaturedItemDimensions();
  if (isLoading) {
    return (
      <Layout spacingHorizontal={5}>
        <Skeleton style={{ height, borderRadius: Foundation.borderRadius[7] }} />
      </Layout>
    );
  }
  // Without data, after a failed load for instance, this is undefined and nothing is drawn. Kinds
  // other than 'Featured' are dropped.
  return data?.content_items
    .filter(({ kind }) => kind === 'Featured')
    .map(({ title, hide_title, size, ...item }: ExploreCmsSection) => (
      <FeaturedSection
        exploreTab="tokenized_assets"
        key={item._key}
        section={{ ...item, _type: 'contentItem', title: hide_title ? '' : title, subtitle: '' }}
        size={size}
      />
    ));
}
