/*
 * Loads the promotional tiles and gives them a fixed shape: missing text becomes '' and the flags
 * become booleans. Inactive tiles stay in the list, in the order received, while entries that are
 * not objects drop out.
 */
import { deepUnwrapCms } from '@frontend/content-sdk';
import { isNonNullable, isRecord } from '@frontend/guards';
import { useMemo } from 'react';
import { datasetName } from '../appConstants';
import { toText } from './contentRecord';
import { useRewardsCms } from './useRewardsCms';

export interface PromotionTile {
  id: string;
  /** An icon's name. */
  icon: string;
  label: string;
  hint: string;
  isNew: boolean;
  isActive: boolean;
  deeplink?: string;
  actionId?: string;
}

/**
 * Builds a new array, which is why the hook memoizes the result. A null or missing `deeplink` or
 * `actionId` leaves its key out, because spreading `false` adds nothing, whereas an empty string
 * is kept.
 */
export function normalizePromotionTiles(records: readonly unknown[] | undefined): PromotionTile[] {
  if (!records?.length) return [];
  return (deepUnwrapCms(records) as unknown[]).filter(isRecord).map((record) => ({
    id: toText(record.id),
    icon: toText(record.icon),
    label: toText(record.label),
    hint: toText(record.hint),
    isNew: Boolean(record.isNew),
    isActive: Boolean(record.isActive),
    ...(isNonNullable(record.deeplink) && { deeplink: toText(record.deeplink) }),
    ...(isNonNullable(record.actionId) && { actionId: toText(record.actionId) }),
  }));
}

/** Screens choose among them by `isActive`. */
export function useCmsPromotionTilesDataset({ enabled = true }: { enabled?: boolean } = {}) {
  const { data, isLoading } = useRewardsCms<readonly unknown[]>({
    params: { datasetName: datasetName('pro_mobile_promo_tiles'), blockQueries: false },
    options: { enabled },
  });
  return { tiles: useMemo(() => normalizePromotionTiles(data), [data]), isLoading };
}
