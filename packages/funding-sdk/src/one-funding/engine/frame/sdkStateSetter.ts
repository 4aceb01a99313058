/*
 * Writes patches into the public state and answers with a private store derived from exactly that
 * state. A patch is merged into a new object, the ref takes it, and the promise then waits for a
 * store whose base is that same object. Identity is the link between the two, so the state must be
 * replaced and not mutated.
 */
import type {
  FundingSDKPrivateStore,
  FundingSDKPublicState,
  FundingSDKStatePatch,
} from '../../../core/types';
import type { ListenerRef, SDKStateSetter } from '../../context';
import type { Ref } from '../../context/machine';

type Fields = Record<string, unknown>;

/** Gives `stored` itself where nothing changes, so that writing the same again wakes nobody. */
function merge(stored: Fields, patch: Fields, levelsBelow: (key: string) => number): Fields {
  const merged = { ...stored };
  for (const [key, value] of Object.entries(patch)) {
    const levels = levelsBelow(key);
    if (value === undefined) delete merged[key];
    else if (levels === 0) merged[key] = value;
    else merged[key] = merge((stored[key] ?? {}) as Fields, value as Fields, () => levels - 1);
  }
  // Nested merges also hand back their stored object when nothing differs, so this identity check
  // works through every merged level.
  return Object.keys(patch).every((key) => merged[key] === stored[key]) ? stored : merged;
}

export const mergeStatePatch = (state: FundingSDKPublicState, patch: FundingSDKStatePatch) =>
  merge(state as Fields, patch, (key) => (key === 'flowSpecific' ? 2 : 0)) as FundingSDKPublicState;

export const createSDKStateSetter =
  (
    publicRef: Ref<FundingSDKPublicState>,
    privateRef: ListenerRef<FundingSDKPrivateStore>,
  ): SDKStateSetter =>
  (patch, { resolveWhen = () => true } = {}) => {
    publicRef.current = mergeStatePatch(publicRef.current, patch);
    return new Promise((resolve) => {
      const unsubscribe = privateRef.subscribe(check);
      function check(store: FundingSDKPrivateStore) {
        // A store derived before the patch would answer for the previous amount or asset.
        if (store.basePublicStore !== publicRef.current || !resolveWhen(store)) return;
        unsubscribe();
        resolve(store);
      }
      // Asks at once, as a patch without changes may already be answered. It must follow the
      // subscription, because check calls unsubscribe.
      check(privateRef.current);
    });
  };
