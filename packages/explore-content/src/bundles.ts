import { deepUnwrapCms, type Wrapped } from '@frontend/content-sdk';
import { getLogger } from '@frontend/logger';
import { renderString } from '@frontend/templating-engine';
import { useCallback } from 'react';
import { type DatasetSettings, useContentDataset } from './datasets/useContentDataset';
import { useCmsDemoMode } from './demoMode';
import { joinSpans, type PortableTextBlock } from './portableText';

interface BundleFields {
  symbol: string;
  name: string;
  shortDescription: string;
  backgroundGradient: string;
  marketingDescriptionShort: string;
  marketingDescriptionLong: string;
  volatility: string;
  showInWizard: boolean;
}

export interface BundleInfluencer {
  name: string;
  about?: string;
  activeSince?: string;
  audience?: string;
  specialty?: string;
  socials?: Partial<
    Record<'x' | 'instagram' | 'tiktok' | 'youtube' | 'website' | 'twitch', string>
  >;
}

export interface CmsBundle extends BundleFields {
  /** Rendered text, present only when it was asked for. */
  description?: string;
  beta?: boolean;
  influencer?: BundleInfluencer;
}

export type BundleRecord = { [Field in keyof BundleFields]: Wrapped<BundleFields[Field]> } & {
  description?: Wrapped<readonly PortableTextBlock[]>;
  beta?: Wrapped<boolean>;
  /** Its fields are wrapped too. */
  influencer?: object;
};

interface BundlesBody {
  dataset: readonly BundleRecord[];
}

export function processPortableText(
  blocks: readonly PortableTextBlock[] | undefined,
  locale: string | undefined,
): string | undefined {
  if (!Array.isArray(blocks)) return undefined;
  const description = blocks.map(({ children }) => joinSpans(children)).join('');
  try {
    return renderString(description, { locale }, {}, { autoescape: false });
  } catch (error) {
    getLogger('dataset.parser').error('Failed to process CMS dataset portable text', {
      error,
      extra: { description, locale },
    });
    return undefined;
  }
}

function readInfluencer(record: BundleRecord['influencer']): BundleInfluencer | undefined {
  const influencer = deepUnwrapCms(record) as Partial<BundleInfluencer> | undefined;
  if (!influencer?.name) return undefined;
  const { name, about, activeSince, audience, specialty, socials } = influencer;
  return { name, about, activeSince, audience, specialty, socials: socials ?? undefined };
}

export const transformBundleCmsData = (
  record: BundleRecord,
  locale: string | undefined,
  withDescription = true,
): CmsBundle => ({
  symbol: record.symbol.value,
  name: record.name.value,
  description: withDescription ? processPortableText(record.description?.value, locale) : undefined,
  shortDescription: record.shortDescription.value,
  backgroundGradient: record.backgroundGradient.value,
  influencer: readInfluencer(record.influencer),
  beta: record.beta?.value,
  marketingDescriptionShort: record.marketingDescriptionShort.value,
  marketingDescriptionLong: record.marketingDescriptionLong.value,
  volatility: record.volatility.value,
  showInWizard: record.showInWizard.value,
});

export function useGetCmsBundles({
  withDescription = false,
  ...settings
}: DatasetSettings<BundlesBody, CmsBundle[]> & { withDescription?: boolean }) {
  const { locale } = settings;
  const { isDemoMode } = useCmsDemoMode(settings);
  const select = useCallback(
    ({ dataset }: BundlesBody) =>
      dataset.map((record) => transformBundleCmsData(record, locale, withDescription)),
    [locale, withDescription],
  );
  const dataset = { datasetName: 'consumer_bundles', includeDrafts: isDemoMode };
  return useContentDataset(dataset, select, settings);
}
