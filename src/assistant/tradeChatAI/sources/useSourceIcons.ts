import { useEffect } from 'react';
import { Image } from 'react-native';
import type { ChatSource } from '../store/types';
import { getDomainOnly, getFaviconUrl } from './favicons';

type CachedImages = Readonly<Record<string, unknown>>;

/** Without its icon, a source is just as useful, so a failure is nobody's concern. */
export async function prefetchFavicon(url: string, cached: CachedImages): Promise<void> {
  const favicon = getFaviconUrl(url);
  if (!favicon || cached[favicon]) return;
  await Promise.resolve(Image.prefetch(favicon)).catch(() => {});
}

export async function fetchAndPrefetch(sources: readonly ChatSource[]): Promise<void> {
  const favicons = sources.flatMap(({ url }) => getFaviconUrl(url) ?? []);
  const cached: CachedImages = (await Image.queryCache?.(favicons).catch(() => ({}))) ?? {};
  await Promise.all(sources.map(({ url }) => prefetchFavicon(url, cached)));
}

/** The icon and the domain of each source, by its address. */
export function useSourceIcons(sources: readonly ChatSource[]) {
  useEffect(() => {
    void fetchAndPrefetch(sources);
  }, [sources]);
  return {
    favicons: new Map(sources.map(({ url }) => [url, getFaviconUrl(url)])),
    domains: new Map(sources.map(({ url }) => [url, getDomainOnly(url)])),
  };
}
