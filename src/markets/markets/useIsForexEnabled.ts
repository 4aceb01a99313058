/*
 * Reads the 'forex' flag and wraps it as `enabled`.
 */
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';

export const useIsForexEnabled = () => ({ enabled: useBooleanFlag('forex') });
