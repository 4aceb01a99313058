/*
 * Fetches the feed and hands it on in the app's own shape, or in the shape a caller selects from
 * it. The selector is rebuilt when the asset map changes, since the assets decide which cards
 * remain.
 */
import { useGetCardForUser } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { assetsMapSelector } from '../../base/appLoading';
import { createSelectGlintCards, type GlintFeed } from './feed';

const TEN_MINUTES_MS = 600_000;

/** The data is null for an answer that isn't a feed. */
export function useGlintQuery<Selected = GlintFeed>({
  enabled = true,
  select: selectFromFeed,
}: {
  enabled?: boolean;
  /**
   * Pass a stable function: an inline one defeats the memo below on every render.
   */
  select?: (feed: GlintFeed) => Selected;
} = {}) {
  const assets = useSelector(assetsMapSelector);
  const select = useMemo(() => {
    const selectFeed = createSelectGlintCards(assets);
    return (answer: Parameters<typeof selectFeed>[0]) => {
      const feed = selectFeed(answer);
      // A null feed skips the caller's function, which therefore needs no check of its own.
      return feed && (selectFromFeed ? selectFromFeed(feed) : (feed as Selected));
    };
  }, [assets, selectFromFeed]);
  return useGetCardForUser({
    options: { enabled, select, staleTime: TEN_MINUTES_MS, refetchOnWindowFocus: true },
  });
}
