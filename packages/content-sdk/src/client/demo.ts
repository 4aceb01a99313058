/*
 * Loads the demo content through React Query, which rejects undefined as data: a missing list is
 * cached as null and handed out as undefined.
 */
import { useQuery } from '@tanstack/react-query';
import { fetchCmsContent } from './content';

const KEY = 'content-sdk-mobile-demo';

export function useContentSdkDemoData() {
  const { data, isLoading, error } = useQuery({
    queryKey: [KEY],
    queryFn: async () =>
      (await fetchCmsContent({ key: KEY, requestId: `csdk_${KEY}`, countryCode: 'BE' }, {})) ??
      null,
  });
  return { data: data ?? undefined, isLoading, error };
}
