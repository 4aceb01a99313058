import { FACADE_CMS_BASE_URL } from '@frontend/content-sdk';
import { getCommonAssetName } from '@frontend/formatting-core';
import { renderString } from '@frontend/templating-engine';
import type { QueryClient } from '@tanstack/react-query';
import { useCmsDataset } from './datasets/useCmsDataset';
import { DURATION } from './durations';
import { joinSpans, type PortableTextBlock } from './portableText';

interface DescriptionBody {
  taxonomyCryptocurrency: readonly {
    description?: readonly Partial<PortableTextBlock>[];
    _fallback_description?: boolean;
  }[];
}

const selectDescription = ({ taxonomyCryptocurrency: [entry] }: DescriptionBody) => ({
  template: (entry?.description ?? []).map(({ children }) => joinSpans(children ?? [])).join(''),
  isFallbackDescription: entry?._fallback_description,
});

function render(template: string | undefined, countryCode: string | undefined) {
  if (!template) return undefined;
  try {
    return renderString(template, { countryCode }, {}, { autoescape: false });
  } catch {
    return undefined;
  }
}

/**
 * Deep links open asset pages, and the name stands in the filtering rule as it is, so that a name
 * made of anything else could rewrite the rule.
 */
const isPlainName = (name: string) => /^[\w.-]+$/.test(name);

export function useCmsAssetDescription({
  assetName,
  enabled = true,
  baseUrl = FACADE_CMS_BASE_URL(),
  queryClient,
  locale,
  countryCode,
}: {
  assetName: string;
  enabled?: boolean;
  baseUrl?: string;
  queryClient: QueryClient;
  locale?: string;
  countryCode?: string;
}) {
  const commonName = getCommonAssetName(assetName);
  const { data, isLoading, error } = useCmsDataset<
    DescriptionBody,
    ReturnType<typeof selectDescription>
  >({
    params: {
      datasetName: 'taxonomyCryptocurrency',
      include: 'taxonomyCryptocurrency',
      filteringRule: `{{field_crypto_shortcode}}=="${commonName}"`,
      locale,
      baseUrl,
    },
    options: {
      enabled: enabled && isPlainName(commonName),
      select: selectDescription,
      staleTime: DURATION.HOUR.MS,
    },
    queryClient,
  });
  return {
    description: render(data?.template, countryCode),
    isFallbackDescription: data?.isFallbackDescription,
    isLoading,
    error,
  };
}
