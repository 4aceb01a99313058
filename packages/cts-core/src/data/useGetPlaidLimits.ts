import { Decimal } from 'decimal.js';
import { type InstantMethods, useGetInstantMethods } from './getInstantMethods';

const selectPlaidLimits = ({ achPlaid }: InstantMethods) =>
  (achPlaid?.assets ?? []).flatMap(({ asset, quota }) => {
    if (!quota) return [];
    const remaining = Decimal.max(0, Decimal.sub(quota.maximum, quota.spent)).toFixed();
    return [{ asset, ...quota, remaining }];
  });

/** How much may still be paid from a linked bank account, for each currency that has a limit. */
export const useGetPlaidLimits = ({ enabled = true }: { enabled?: boolean } = {}) =>
  useGetInstantMethods({ options: { enabled, select: selectPlaidLimits } });
