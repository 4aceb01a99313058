import { useFtueHomeScreenVariant } from '../homeExperiments';
import { useHomeFTUEState } from './useHomeFTUEState';

/** Whether Home leads this customer through a first step, and through which. */
export function useFirstUseHome() {
  const { isEnabled } = useFtueHomeScreenVariant();
  const ftueState = useHomeFTUEState({ enabled: isEnabled });
  return { ftueState, isShown: isEnabled && ftueState !== 'none' && ftueState !== 'loading' };
}
