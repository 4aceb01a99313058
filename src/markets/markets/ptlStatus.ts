/*
 * Answers questions about an asset's status, from a map handed in or, in the hook, from the store.
 * The tests overlap: 'disabled' counts as not tradable, disabled and hidden at once, and 'soon' is
 * also not tradable.
 */
import { useSelector } from 'react-redux';
import { ptlAssetsMapSelector } from '../../base/observables';

type Statuses = Readonly<Record<string, { status: string } | undefined>>;

/** Of an asset that is missing nothing is known, so none of these holds for it. */
const hasStatus = (test: (status: string) => boolean) => (ptlAssets: Statuses, code: string) => {
  const entry = ptlAssets[code];
  return entry !== undefined && test(entry.status);
};

export const isPtlAssetNotTradable = hasStatus((status) => status !== 'tradable');
export const isPtlAssetDisabled = hasStatus((status) =>
  ['temporarily-disabled', 'disabled'].includes(status),
);
export const isPtlAssetComingSoon = hasStatus((status) => status === 'soon');
export const isPtlAssetHidden = hasStatus((status) => ['disabled', 'unknown'].includes(status));

/**
 * Undefined without a code, when skipped, or when the map lacks the asset.
 */
export const useGetAssetStatus = (asset: string | undefined, skip = false): string | undefined =>
  useSelector((state: Parameters<typeof ptlAssetsMapSelector>[0]) =>
    asset && !skip ? ptlAssetsMapSelector(state)[asset]?.status : undefined,
  );
