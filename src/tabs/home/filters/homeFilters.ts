/*
 * Describes the filters as data and turns them into labels, titles and descriptions. Labels stay
 * text keys until they are drawn, whereas titles and descriptions are translated at once by the
 * `t` passed in, so a result belongs to the language of that `t`.
 */
import type { TextKey } from '@frontend/monorepo-intl-legacy';
import type { HomeFilterType } from './filterTypes';
import type { filterTexts } from './texts';

type Translate = (typeof filterTexts)['t'];

export interface HomeFilter {
  id: HomeFilterType;
  /**
   * The excluded text needs an asset type and a filter filled in, while a label is translated by
   * its key alone.
   */
  label: Exclude<TextKey<typeof filterTexts>, 'HOME.FILTERS.TITLE'>;
  /** These two head the filter's full list, and are translated. */
  title?: string;
  description?: string;
}

/**
 * This is also the order of the tabs, since the offer is made by filtering this list.
 */
export const PRIMARY_FILTERS = [
  'favorites',
  'cryptocurrencies',
  'stocks',
  'etfs',
  'tokenizedAssets',
  'bundles',
  'perps',
  'dex',
  'forex',
] as const satisfies HomeFilterType[];

export type PrimaryFilterId = (typeof PRIMARY_FILTERS)[number];

const MOVERS = ['mostPopular', 'gainers', 'losers', 'volume'] as const;

/**
 * The first id of each list is the one shown until another is chosen, so the order matters:
 * `perps` begins with `trendingPerps`.
 */
const SECONDARY_FILTERS = [
  ['cryptocurrencies', [...MOVERS, 'new', 'earning', 'stablecoins']],
  ['stocks', MOVERS],
  ['etfs', MOVERS],
  ['bundles', ['gainers', 'losers']],
  ['perps', ['trendingPerps', 'bullishPerps', 'bearishPerps']],
] as const;

/**
 * A finer filter such as `losers` is not among the primary ones and gives undefined.
 */
export function getAssetTypeTitle(t: Translate, id: HomeFilterType): string | undefined {
  const primary = PRIMARY_FILTERS.find((candidate) => candidate === id);
  return primary && t(`HOME.FILTERS.${primary}`);
}

export const getPrimaryFilter = (t: Translate, id: PrimaryFilterId): HomeFilter => ({
  id,
  label: `HOME.FILTERS.${id}`,
  title: getAssetTypeTitle(t, id),
  description:
    id === 'dex' || id === 'tokenizedAssets' ? t(`HOME.FILTERS.DESCRIPTION.${id}`) : undefined,
});

/** By the primary filter, of those that have finer ones. */
export const getSecondaryFilters = (t: Translate): Partial<Record<HomeFilterType, HomeFilter[]>> =>
  Object.fromEntries(
    SECONDARY_FILTERS.map(([primary, ids]) => [
      primary,
      ids.map(
        (id): HomeFilter => ({
          id,
          label: `HOME.FILTERS.${id}`,
          title: t('HOME.FILTERS.TITLE', {
            assetType: t(`HOME.FILTERS.${primary}`),
            filter: t(`HOME.FILTERS.${id}`),
          }),
          description: t(`HOME.FILTERS.DESCRIPTION.${id}`),
        }),
      ),
    ]),
  );
