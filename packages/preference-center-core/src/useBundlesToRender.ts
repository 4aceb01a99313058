import { useMemo } from 'react';
import type { PreferenceBundleId } from './preferences';

const BUNDLES: readonly PreferenceBundleId[] = ['everything', 'important_only', 'minimum'];

/** "custom" is what single choices lead to, and can't be chosen itself. */
export const useBundlesToRender = ({
  activeBundleId,
}: {
  activeBundleId: string | undefined;
}): readonly PreferenceBundleId[] =>
  useMemo(() => {
    if (!activeBundleId) return [];
    return activeBundleId === 'custom' ? [...BUNDLES, 'custom'] : BUNDLES;
  }, [activeBundleId]);
