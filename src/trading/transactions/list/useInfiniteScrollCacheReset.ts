import { hashKey, type InfiniteData, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

/** Keeps only the first page of a list that is left: a refresh asks for every cached page in turn. */
export function useInfiniteScrollCacheReset(queryKey: QueryKey): void {
  const client = useQueryClient();
  const hash = hashKey(queryKey);
  useEffect(
    () => () => {
      const query = client.getQueryCache().get<InfiniteData<unknown>>(hash);
      const data = query?.state.data;
      // `setQueryData` would also mark an outdated list as fresh.
      if (data?.pages?.length)
        query?.setState({ data: { ...data, pages: data.pages.slice(0, 1) } });
    },
    [client, hash],
  );
}
