import { type InstantMethods, useGetInstantMethods } from './getInstantMethods';
import { remainingOf } from './paymentMethods';

const selectPlaidLimits = ({ achPlaid }: InstantMethods) =>
  (achPlaid?.assets ?? []).flatMap(({ asset, quota }) =>
    quota ? [{ asset, ...quota, remaining: remainingOf(quota) }] : [],
  );

/** How much may still be paid from a linked bank account, for each currency that has a limit. */
export const useGetPlaidLimits = ({ enabled = true }: { enabled?: boolean } = {}) =>
  useGetInstantMethods({ options: { enabled, select: selectPlaidLimits } });
