/*
 * Lets components read the selections and what the private store keeps beside them, and change the
 * selections. Reads of the store run a selector through `useFundingSDKPrivateStore`, which renders
 * the caller again only when the selected part is another one. Writes end in the provider's one
 * state setter: the hooks here merely shape the patch, for a single key or for the record of one
 * flow.
 */
import { useFormattingSettings } from '@frontend/formatting-core';
import { useCallback, useMemo } from 'react';
import type { FundingSDKListItemGroupingMode } from '../../core/constants';
import type {
  FormatAmountFn,
  FundingSDKPrivateStore,
  FundingSDKPublicState,
  FundingSDKStatePatch,
} from '../../core/types';
import { maskAmounts } from '../../core/utils';
import { useSyncRefWithListenerState } from './listenerRef';
import { useFundingSDKContext } from './sdkContext';
import type { SDKStateSetter, SDKStateSetterOptions } from './stateSetter';

type Setter<Value> = (value: Value, options?: SDKStateSetterOptions) => ReturnType<SDKStateSetter>;

export const useFundingSDKStateSetter = () => useFundingSDKContext().sdkStateSetter;

/**
 * Stands outside the hook to keep its identity between renders, since the selection is cached by
 * selector. The cast lets it serve as the default for whatever `Selected` the caller names.
 */
const wholeStore = (store: FundingSDKPrivateStore): never => store as never;

/** Screens pass `useIsFocused()` as `isReactive`, so that those below the top one rest. */
export function useFundingSDKPrivateStore<Selected = FundingSDKPrivateStore>(
  select: (store: FundingSDKPrivateStore) => Selected = wholeStore,
  isReactive = true,
): Selected {
  // Selections are compared by identity: a selector that picks a field rests while that field
  // stays the same, but one that builds an object renders its caller with every new store.
  return useSyncRefWithListenerState(useFundingSDKContext().sdkPrivateStoreRef, select, isReactive);
}

export function useFundingSDKState(
  key?: undefined,
  isReactive?: boolean,
): [FundingSDKPublicState, SDKStateSetter];
export function useFundingSDKState<Key extends keyof FundingSDKPublicState>(
  key: Key,
  isReactive?: boolean,
): [FundingSDKPublicState[Key], Setter<FundingSDKStatePatch[Key]>];
export function useFundingSDKState(key?: keyof FundingSDKPublicState, isReactive = true) {
  const setState = useFundingSDKStateSetter();
  // Without a key, the value is the whole public store and the setter takes a patch as it stands.
  const value = useFundingSDKPrivateStore(
    ({ basePublicStore }) => (key ? basePublicStore[key] : basePublicStore),
    isReactive,
  );
  // Keeps its identity while the key does, so effects may depend on it. For the key `asset`, a
  // call with "BTC" sends `{ asset: 'BTC' }`.
  const setValue: Setter<never> = useCallback(
    (next, options) => setState(key ? { [key]: next } : next, options),
    [key, setState],
  );
  return [value, setValue];
}

type FlowSpecific = NonNullable<FundingSDKPublicState['flowSpecific']>;
type Flow = keyof FlowSpecific;
type FlowState<Key extends Flow> = NonNullable<FlowSpecific[Key]>;

export function useFundingSDKFlowSpecificStateSetter<Key extends Flow>(
  flowKey: Key,
): Setter<Partial<FlowState<Key>>>;
export function useFundingSDKFlowSpecificStateSetter<
  Key extends Flow,
  Field extends keyof FlowState<Key>,
>(flowKey: Key, field: Field): Setter<FlowState<Key>[Field] | undefined>;
export function useFundingSDKFlowSpecificStateSetter(flowKey: Flow, field?: string) {
  return useFlowSetter(flowKey, field);
}

/**
 * Takes plain key types, which the overloads above would refuse, so that the reading hook below
 * can share it.
 */
function useFlowSetter(flowKey: Flow, field: string | undefined): Setter<never> {
  const setState = useFundingSDKStateSetter();
  // For flow F, a field `a` and the value 1, the patch is `{ flowSpecific: { F: { a: 1 } } }`;
  // without a field, a copy of the given record takes the inner place. It names only what was
  // given, and leaves combining it with the rest to the state setter.
  return useCallback(
    (value: object, options) =>
      setState({ flowSpecific: { [flowKey]: field ? { [field]: value } : { ...value } } }, options),
    [field, flowKey, setState],
  );
}

export function useFundingSDKFlowSpecificState<Key extends Flow>(
  flowKey: Key,
  field?: undefined,
  isReactive?: boolean,
): [FlowState<Key> | undefined, Setter<Partial<FlowState<Key>>>];
export function useFundingSDKFlowSpecificState<
  Key extends Flow,
  Field extends keyof FlowState<Key>,
>(
  flowKey: Key,
  field: Field,
  isReactive?: boolean,
): [FlowState<Key>[Field] | undefined, Setter<FlowState<Key>[Field] | undefined>];
export function useFundingSDKFlowSpecificState(flowKey: Flow, field?: string, isReactive = true) {
  const value = useFundingSDKPrivateStore(({ basePublicStore }) => {
    // A flow that has no record yet gives undefined, for one field as for the whole.
    const record = basePublicStore.flowSpecific?.[flowKey];
    return field ? (record as Record<string, unknown> | undefined)?.[field] : record;
  }, isReactive);
  return [value, useFlowSetter(flowKey, field)];
}

export const useFundingSelectedSDKMethod = (isReactive = true) =>
  useFundingSDKPrivateStore((store) => store.selectedSDKMethod, isReactive);

export const useFundingSelectedSDKAsset = (isReactive = true) =>
  useFundingSDKPrivateStore((store) => store.selectedSDKAsset, isReactive);

export const useFundingSDKAssetsMap = (isReactive = true) =>
  useFundingSDKPrivateStore((store) => store.sdkAssetsMap, isReactive);

export const useFundingSDKMethods = (isReactive = true) =>
  useFundingSDKPrivateStore((store) => store.sdkMethods, isReactive);

/** What the customer has is `isOwn`, as in `useAssetFormatter`. */
export function useFundingSDKFormatAmountFn({ isOwn = false } = {}): FormatAmountFn {
  const format = useFundingSDKPrivateStore((store) => store.formatAmountFn);
  // Both are needed: with the setting on, amounts that the caller doesn't mark as the customer's
  // own stay readable.
  const isHidden = useFormattingSettings().hidesOwnAmounts && isOwn;
  // Masking wraps the function anew, so the result is kept until the format or the setting
  // changes.
  return useMemo(() => (isHidden ? maskAmounts(format) : format), [isHidden, format]);
}

/**
 * The store's function is what gets selected, and it is called afterwards, during the render. Its
 * result isn't compared, so a render follows a change of the function and not of the list.
 */
export const useFundingSDKGroupedListItems = (
  mode: FundingSDKListItemGroupingMode,
  isReactive = true,
) => useFundingSDKPrivateStore((store) => store.getSDKGroupedListItems, isReactive)(mode);

/** Asks again for all that failed; nothing while nothing has. */
export function useTryRefetchSDKQueries(isReactive = true): (() => void) | undefined {
  // Follows the whole query record, so a new one yields a fresh answer and a fresh function.
  const sdkQueries = useFundingSDKPrivateStore((store) => store.sdkQueries, isReactive);
  return useMemo(() => {
    // With errors `{ A: true, B: false, ANY: true }`, only A remains. If nothing but `ANY` is set,
    // the caller gets undefined and can tell that there is nothing to repeat.
    const failed = Object.entries(sdkQueries.error).filter(([name, set]) => set && name !== 'ANY');
    if (failed.length === 0) return undefined;
    // The names come back from `Object.entries` as plain strings, hence the wider type; a name
    // without a function is passed over.
    const refetch: Partial<Record<string, () => unknown>> = sdkQueries.refetch;
    return () => {
      for (const [name] of failed) refetch[name]?.();
    };
  }, [sdkQueries]);
}
