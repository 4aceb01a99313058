import {
  useDetailedBooleanFlag,
  useIsLdSynchronized,
} from '@frontend/monorepo-feature-flags-legacy';
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';

interface Memory {
  captured?: boolean;
  /** Missing until the first call. */
  user?: { hash: string | undefined };
  /** False from a change of user until flags load anew: until then they are the former user's. */
  isArmed: boolean;
}

let memory: Memory = { isArmed: true };

export function resetDexEnabledCacheForTests(): void {
  memory = { isArmed: true };
}

function capture(value: boolean, isSynchronized: boolean, hash: string | undefined) {
  if (memory.user && memory.user.hash !== hash) memory = { isArmed: false };
  memory.user = { hash };
  if (!isSynchronized) memory.isArmed = true;
  if (hash && isSynchronized && memory.isArmed) memory.captured ??= value;
  return memory.captured;
}

/** A user's first known value of the flag holds while the app runs, so that no flow loses its ground. */
export function useDexEnabledState() {
  const flag = useDetailedBooleanFlag('dexEnabled');
  const value = flag.value ?? flag.default;
  const isSynchronized = useIsLdSynchronized() !== 'pending';
  const captured = capture(value, isSynchronized, useSelector(userHashSelector));
  return { isEnabled: captured ?? value, isReady: captured !== undefined || isSynchronized };
}

export const useIsDexEnabled = (): boolean => useDexEnabledState().isEnabled;
