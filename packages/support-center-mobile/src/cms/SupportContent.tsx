import { CmsComponent, MobileRenderer, STALE_TIME } from '@frontend/content-sdk';
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import { getDefaultCountry } from '@frontend/monorepo-intl-legacy';
import { useQuery } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { useSupportLanguage } from '../useSupportLanguage';
import { CmsErrorBoundary } from './CmsErrorBoundary';
import { CmsRetryView } from './CmsRetryView';
import { getContentByKey } from './getContentByKey';
import { LoadingIndicator } from './LoadingIndicator';
import { useSupportCmsCallbacks } from './useSupportCmsCallbacks';

const renderer = new MobileRenderer();

interface SupportContentProps {
  contentKey: string;
  /** Another way to the document, for when it can't be had. */
  elsewhere?: ReactNode;
}

/** A document of the content service, with its wait and its failure. */
export function SupportContent({ contentKey, elsewhere }: SupportContentProps) {
  const locale = useSupportLanguage();
  const countryCode = getDefaultCountry();
  const callbacks = useSupportCmsCallbacks();
  const { data, isFetching, refetch } = useQuery({
    queryKey: ['support-content', contentKey, locale, countryCode],
    async queryFn({ client, queryKey }) {
      const answer = await getContentByKey(contentKey, locale, countryCode);
      // Whoever is reading goes on, though it can't be had anew.
      return answer.success ? answer : (client.getQueryData<typeof answer>(queryKey) ?? answer);
    },
    // A failure is an answer here, and must not be kept.
    staleTime: ({ state }) => (state.data?.success ? STALE_TIME() : 0),
  });
  if (data?.content) {
    return (
      <CmsErrorBoundary contentKey={contentKey}>
        <CmsComponent
          callbacks={callbacks}
          data={{ countryCode }}
          document={data.content}
          locale={locale}
          renderer={renderer}
        />
      </CmsErrorBoundary>
    );
  }
  if (isFetching) return <LoadingIndicator />;
  return (
    <Layout align="center">
      <CmsRetryView retryFn={() => void refetch()} />
      {elsewhere}
    </Layout>
  );
}
