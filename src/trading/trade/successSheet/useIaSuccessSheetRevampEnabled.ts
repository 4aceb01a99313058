/*
 * Reads the flag that turns the revamped success sheet on.
 */
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';

export const useIaSuccessSheetRevampEnabled = () => useBooleanFlag('iaSuccessSheetRevamp');
