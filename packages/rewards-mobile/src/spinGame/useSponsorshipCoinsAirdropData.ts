/*
 * Finds the airdrops that belong to the given coins in a CMS dataset. The hook fetches the dataset
 * for the customer's locale, and the selector narrows it to matching entries and unwraps their
 * fields.
 */
import { localeSelector } from '@frontend/app-core';
import { FACADE_CMS_BASE_URL } from '@frontend/content-sdk';
import { useCmsDataset } from '@frontend/explore-content';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useQueryClient } from '@tanstack/react-query';
import { useSelector } from 'react-redux';

/**
 * Each field of an entry is wrapped in an object; selectAirdropsOf takes the value out, so callers
 * get plain strings.
 */
type Field = Readonly<{ value: string }>;

interface AirdropEntry {
  airdrop_asset: Field;
  description: Field;
  task_asset: Field;
}

/** An airdrop that a won coin can lead to. */
export interface SponsorshipCoinAirdrop {
  airdropAsset: string;
  description: string;
  /** What the customer trades to take part. */
  taskAsset: string;
}

/**
 * Matches the asset exactly, case included. The order of the dataset is kept, and a coin with
 * several entries gives several airdrops.
 */
const selectAirdropsOf =
  (assets: readonly string[]) =>
  ({ dataset }: { dataset: readonly AirdropEntry[] }): SponsorshipCoinAirdrop[] =>
    dataset
      .filter(({ airdrop_asset }) => assets.includes(airdrop_asset.value))
      .map(({ airdrop_asset, description, task_asset }) => ({
        airdropAsset: airdrop_asset.value,
        description: description.value,
        taskAsset: task_asset.value,
      }));

/**
 * With no assets the query is disabled, since nothing could match.
 */
export const useSponsorshipCoinsAirdropData = (assets: readonly string[]) =>
  useCmsDataset({
    params: {
      baseUrl: FACADE_CMS_BASE_URL(),
      datasetName: 'rara_airdrops',
      include: 'dataset',
      locale: useSelector(localeSelector),
      includeDrafts: useBooleanFlag('exploreCmsEditor'),
    },
    options: { enabled: assets.length > 0, select: selectAirdropsOf(assets) },
    queryClient: useQueryClient(),
  });
