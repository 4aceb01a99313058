/*
 * Fetches the messages stored under a CMS key for the customer's country and draws one block for
 * each. The component that draws them is loaded separately, and only when there is a message.
 */
import { deferComponent } from '@frontend/app-core';
import { fetchCmsContent, getContentSdkCacheKey } from '@frontend/content-sdk';
import type { SpacingProps } from '@frontend/design-system-core';
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import { useQuery } from '@tanstack/react-query';
import { useDeviceCountry, useDeviceState } from '../../base/config';

/**
 * Five minutes, in which a remount uses the cached answer without fetching again.
 */
const STALE_TIME_MS = 300_000;

// Most days there is no message, and nothing to fetch a renderer for.
const FundingMessage = deferComponent(
  () => import('./FundingMessage'),
  (module) => module.FundingMessage,
);

interface FundingCMSMessagesProps {
  cmsKey: string;
  spacingProps?: SpacingProps;
}

/** What the editors have to say about deposits and withdrawals where the customer lives. */
export function FundingCMSMessages({ cmsKey, spacingProps }: FundingCMSMessagesProps) {
  // An unknown country or state is passed on as an empty string.
  const countryCode = useDeviceCountry() ?? '';
  const data = { countryCode, state: useDeviceState() ?? '' };
  const request = { countryCode, key: cmsKey, requestId: `csdk_${cmsKey}` };
  const { data: documents } = useQuery({
    queryKey: getContentSdkCacheKey(request),
    // React Query doesn't accept undefined as data, so a missing answer becomes an empty list.
    queryFn: async () => (await fetchCmsContent(request)) ?? [],
    staleTime: STALE_TIME_MS,
    retry: false,
  });
  // Covers loading, a failed request and an empty answer alike: nothing is drawn, not even the
  // spacing.
  if (!Array.isArray(documents) || documents.length === 0) return null;
  return (
    <Layout {...spacingProps} gap={2}>
      {documents.map((document) => (
        <FundingMessage key={document.name} data={data} document={document} />
      ))}
    </Layout>
  );
}
