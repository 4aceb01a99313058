import { useSelector } from 'react-redux';
import { assetsSelector } from '../../base/appLoading';

export const isSameCode = (one: string, other: string): boolean =>
  one.toUpperCase() === other.toUpperCase();

/** The asset that a link names. Links come in any case, and not every code is in capitals. */
export const useLinkedAsset = (code: string): string =>
  useSelector(assetsSelector)?.find(({ asset }) => isSameCode(asset, code))?.asset ??
  code.toUpperCase();
