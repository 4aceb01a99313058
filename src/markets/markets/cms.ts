/*
 * Connects the content package to this app's language, flags, experiments and query client.
 * `useCmsConfig` gathers these, `useGetCmsBundles` passes them on with the caller's options, and
 * `useGetCmsBundle` picks one bundle from that list. A single bundle therefore has the loading and
 * error state of the whole list.
 */
import { localeSelector } from '@frontend/app-core';
import { FACADE_CMS_BASE_URL } from '@frontend/content-sdk';
import { useGetCmsBundles as useContentBundles } from '@frontend/explore-content';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { onExperimentStarted, useStatsigClient } from '@frontend/statsig';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { queryClient } from '../../base/queryClient';

/** What the content packages need of the app. */
export function useCmsConfig() {
  const locale = useSelector(localeSelector);
  const isEditor = useBooleanFlag('exploreCmsEditor');
  const { client: statsigClient } = useStatsigClient();
  // The object stays the same until one of the three dependencies changes, so it can itself serve
  // as a dependency.
  return useMemo(
    () => ({
      isDev: false,
      isEditor,
      queryClient,
      locale,
      baseUrl: FACADE_CMS_BASE_URL(),
      statsigClient,
      onExperimentStarted,
    }),
    [isEditor, locale, statsigClient],
  );
}

type BundlesOptions = Partial<Parameters<typeof useContentBundles>[0]>;

/**
 * The caller's options are spread last and win over the app's configuration.
 */
export const useGetCmsBundles = (options?: BundlesOptions) =>
  useContentBundles({ ...useCmsConfig(), ...options });

export function useGetCmsBundle({
  symbol,
  ...options
}: { symbol: string | undefined } & Pick<BundlesOptions, 'enabled' | 'withDescription'>) {
  const { data, isLoading, isError } = useGetCmsBundles(options);
  // Symbols match whatever their case, so "top10" finds "TOP10". Without a symbol nothing matches
  // and `data` is undefined.
  const bundle = data?.find((known) => known.symbol.toLowerCase() === symbol?.toLowerCase());
  return { data: bundle, isLoading, isError };
}
