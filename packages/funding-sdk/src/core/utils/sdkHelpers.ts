/*
 * Finds assets and methods in the store, makes state patches out of machine events, and tells the
 * SDK's records apart by the members they carry. Lookups read `current` when called, so they see
 * the store as it is then, and they prefer the selected record to the listed one. `hasAll`
 * underlies the checks of shape, and `getMethodModel` relies on them to accept either a wrapped
 * method or its bare model.
 */
import { isRecord } from '@frontend/guards';
import { FundingSDKListItemType } from '../constants/listKinds';
import type {
  EntrypointDescriptor,
  FundingMethodModel,
  FundingSDKAsset,
  FundingSDKListItem,
  FundingSDKMethod,
  FundingSDKPrivateStore,
  FundingSDKPublicState,
  FundingSDKStatePatch,
  OneFundingEntrypoint,
} from '../types';

interface Ref<Value> {
  readonly current: Value;
}

type StoreRef = Ref<Partial<FundingSDKPrivateStore> | undefined>;

interface MachineEvent {
  type: string;
  data?: unknown;
}

/**
 * The selected asset is used only if its name matches; otherwise the map decides, and an empty
 * name finds nothing.
 */
export function getSDKAsset(
  { current: store }: StoreRef,
  asset: string | undefined,
): FundingSDKAsset | undefined {
  if (store?.selectedSDKAsset && store.selectedSDKAsset.asset === asset)
    return store.selectedSDKAsset;
  return asset ? store?.sdkAssetsMap?.get(asset) : undefined;
}

export function getSDKMethod(
  storeRef: StoreRef,
  name: string | undefined,
): FundingSDKMethod | undefined {
  if (!name) return undefined;
  const store = storeRef.current;
  if (store?.selectedSDKMethod?.name === name) return store.selectedSDKMethod;
  return store?.sdkMethods?.find((method) => method.name === name);
}

/**
 * By default only an object passes, arrays included; `null` and plain values give `undefined`.
 * With `force` the data goes through whatever it is, so the cast then rests on the caller's word.
 */
export const getSDKStatePatchFromEvent = ({ data }: MachineEvent, force = false) =>
  (force || (typeof data === 'object' && data !== null) ? data : undefined) as
    | FundingSDKStatePatch
    | undefined;

/** Writes the event's one flow record over the stored one, and keeps those of the other flows. */
export function getSDKFlowSpecificStatePatchFromEvent(
  event: MachineEvent,
  publicStateRef: Ref<FundingSDKPublicState | undefined>,
): FundingSDKStatePatch | undefined {
  // Exactly one flow is accepted; none, several or an empty record give no patch. With `{ a: { x:
  // 1, y: 2 }, b }` stored and `{ a: { x: 3 } }` in the event, the result is `{ a: { x: 3, y: 2 },
  // b }`.
  const [entry, ...others] = Object.entries(getSDKStatePatchFromEvent(event)?.flowSpecific ?? {});
  if (!entry?.[1] || others.length > 0) return undefined;
  const [flowKey, fields] = entry;
  const stored: Partial<Record<string, object>> = publicStateRef.current?.flowSpecific ?? {};
  return { flowSpecific: { ...stored, [flowKey]: { ...stored[flowKey], ...fields } } };
}

/**
 * A 'STARTED' event brings its own descriptor, and if that is missing the result is `undefined`:
 * the stored one is not a fallback.
 */
export const getEntrypointDescriptor = (
  context: { oneFundingEntrypointRef: Ref<Partial<OneFundingEntrypoint> | null | undefined> },
  event?: { type: string; entrypointDescriptor?: EntrypointDescriptor },
): EntrypointDescriptor | undefined =>
  event?.type === 'STARTED'
    ? event.entrypointDescriptor
    : context.oneFundingEntrypointRef.current?.descriptor;

/** Checks nothing: it tells the reader and the type checker which events a guard expects. */
export function assertEventDevOnly<Event extends { type: string }, Type extends Event['type']>(
  _event: Event,
  _types: Type | readonly Type[],
): asserts _event is Event & { type: Type } {}

/** Checks nothing: it marks a read that needs the asset's `perFlowKey`, which V1 has only for the selected asset. */
export function assertSDKAssetV0OrSelectedV1(_sdkAsset: FundingSDKAsset | undefined): void {}

/**
 * Tests presence, not value: a member that is set to `undefined` still counts.
 */
const hasAll = (value: unknown, ...members: string[]): value is Record<string, unknown> =>
  isRecord(value) && members.every((member) => member in value);

export const isFundingSDKAsset = (value: unknown): value is FundingSDKAsset =>
  hasAll(value, 'assetInfo', 'isFiat') && Boolean(value.asset);

/**
 * Assets are ruled out first, so no value passes both guards.
 */
export const isFundingSDKMethod = (value: unknown): value is FundingSDKMethod =>
  !isFundingSDKAsset(value) && hasAll(value, 'mode', 'asset', 'name', 'models', 'flowKey');

export const isDepositSDKMethod = (sdkMethod: FundingSDKMethod | undefined): boolean =>
  sdkMethod?.mode === 'deposit';

/** Tells a V0 deposit record from a V0 withdrawal record. */
export const isDepositMethod = (method: FundingMethodModel | undefined): boolean =>
  hasAll(method, 'deposit_network_info') || (hasAll(method, 'type_id') && !('type_name' in method));

export const isSDKListItem = (value: unknown): value is FundingSDKListItem =>
  hasAll(value, 'itemTitle', 'type') &&
  Object.values<unknown>(FundingSDKListItemType).includes(value.type);

/**
 * Both conditions are needed: a status that carries `request_time` is no deposit, even if it has
 * `created_time`.
 */
export const isDepositStatus = (status: object): boolean =>
  'created_time' in status && !('request_time' in status);

/**
 * Returns a type guard, so a passing item is narrowed to the one member of the union with that
 * `type`; `undefined` fails.
 */
const isOfType =
  <Type extends FundingSDKListItemType>(type: Type) =>
  (item: FundingSDKListItem | undefined): item is Extract<FundingSDKListItem, { type: Type }> =>
    item?.type === type;

export const fundingSDKListItemTypeGuards = {
  isForSingleMethod: isOfType('SingleMethod'),
  isForManualTransferMethods: isOfType('ManualTransferMethods'),
  isForCryptoNetworkWithOneMethod: isOfType('CryptoNetworkWithOneMethod'),
  isForCryptoNetworkWithMultipleMethods: isOfType('CryptoNetworkWithMultipleMethods'),
};

export type MethodOrModel = FundingSDKMethod | FundingMethodModel;

export const getMethodModel = (method: MethodOrModel): FundingMethodModel =>
  isFundingSDKMethod(method) ? method.models.method : method;
