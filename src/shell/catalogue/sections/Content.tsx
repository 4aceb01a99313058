/*
 * Loads documents from the content service by key and renders them, next to the content package's
 * own demo. Each document component queries through the client provided here, then hands the first
 * result to the shared renderer together with the same country data that went into the request.
 */
import {
  CmsComponent,
  ContentSdkDemo,
  fetchCmsContent,
  getContentSdkCacheKey,
  MobileRenderer,
} from '@frontend/content-sdk';
import { LoadingSpinner, Text } from '@frontend/design-system-ui-kit-mobile';
import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { Example } from '../Example';

// The catalogue stands outside the app's query cache.
const queryClient = new QueryClient({ defaultOptions: { queries: { retry: false } } });
const renderer = new MobileRenderer();
const data = { countryCode: 'BE' };

/**
 * The request feeds both the cache key and the fetch, so the two cannot drift apart.
 */
function Document({ contentKey }: { contentKey: string }) {
  const request = { ...data, key: contentKey, requestId: `csdk_${contentKey}` };
  const { data: documents, isPending } = useQuery({
    queryKey: getContentSdkCacheKey(request),
    queryFn: () => fetchCmsContent(request),
  });
  // A failed request leaves no data and an empty answer has no first entry, so both end at the
  // message below. Pending is tested first, or the message would flash during loading.
  const [document] = documents ?? [];
  if (isPending) return <LoadingSpinner />;
  if (!document) return <Text tone="neutral">The content service does not answer.</Text>;
  return <CmsComponent document={document} data={data} renderer={renderer} />;
}

export default function ContentSection() {
  return (
    <QueryClientProvider client={queryClient}>
      <Example title="A banner, as the content service sends it">
        <Document contentKey="home-banner" />
      </Example>
      <Example title="Rich text">
        <Document contentKey="mobile-support-content-sdk-poc" />
      </Example>
      <Example title="A template, a condition and an experiment">
        <ContentSdkDemo />
      </Example>
    </QueryClientProvider>
  );
}
