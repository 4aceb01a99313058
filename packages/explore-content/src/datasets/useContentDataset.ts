import { FACADE_CMS_BASE_URL } from '@frontend/content-sdk';
import type { QueryClient } from '@tanstack/react-query';
import { useCmsDemoMode } from '../demoMode';
import { DURATION } from '../durations';
import { type CmsDatasetOptions, type CmsDatasetRequest, useCmsDataset } from './useCmsDataset';

/** What every content hook of this package takes from the app. */
export interface DatasetSettings<Body, Data>
  extends Pick<CmsDatasetOptions<Body, Data>, 'placeholderData'> {
  enabled?: boolean;
  baseUrl?: string;
  queryClient: QueryClient;
  isEditor?: boolean;
  isDev?: boolean;
  locale?: string;
  staleTime?: number;
}

/**
 * One dataset, kept for a week and made into what a screen shows. The query cache selects again
 * whenever `select` is another function, so callers keep it the same while its inputs are.
 */
export function useContentDataset<Body, Data>(
  dataset: Omit<CmsDatasetRequest, 'baseUrl' | 'locale' | 'isEditor'>,
  select: (body: Body) => Data,
  {
    enabled = true,
    baseUrl = FACADE_CMS_BASE_URL(),
    queryClient,
    isEditor,
    isDev,
    locale,
    staleTime = DURATION.FIVE_MINUTES.MS,
    placeholderData,
  }: DatasetSettings<Body, Data>,
) {
  const { isDemoMode } = useCmsDemoMode({ isEditor, isDev });
  return useCmsDataset<Body, Data>({
    params: { ...dataset, baseUrl, locale, isEditor },
    options: {
      enabled,
      select,
      gcTime: DURATION.WEEK.MS,
      staleTime: isDemoMode ? 0 : staleTime,
      placeholderData,
    },
    queryClient,
  });
}
