/*
 * Remembers which address was last used for a mode, asset and method, as a nested map in the SDK's
 * local storage that ends in the address UID. The hook hands out a getter and a setter; the setter
 * has withLastUsedAddress build a new map and stores it without expiry. Maps are copied along the
 * changed path, never altered in place.
 */
import { useCallback } from 'react';
import { useFundingSDKContext, useFundingSDKLocalStorage } from '../../context';
import { type StoredItems, TTL_NEVER_EXPIRE } from '../../context/FundingSDKLocalStorage';
import type { MethodSelection } from '../selections';

const STORAGE_KEY = 'lastUsedAddressUIDMap';

/** Without a value, or with an empty record for one, the entry is taken out. */
function withEntry<Value extends string | object>(
  record: Partial<Record<string, Value>> | undefined,
  key: string,
  value: Value | undefined,
) {
  const { [key]: _former, ...others } = record ?? {};
  // Object.keys also counts the characters of a string, so one test serves both UIDs and records.
  return value && Object.keys(value).length > 0 ? { ...others, [key]: value } : others;
}

export function withLastUsedAddress(
  map: StoredItems[typeof STORAGE_KEY] | null,
  { mode, asset, method }: MethodSelection,
  uid: string | undefined,
) {
  // An incomplete selection has no place in the map, which is then given back as it was.
  if (!mode || !asset || !method) return map ?? {};
  // The entry is rebuilt from the inside out. Taking out the last UID leaves an empty method
  // record, which takes out its asset, which may in turn take out the mode: {withdraw: {BTC: {X:
  // "a"}}} without "a" becomes {}.
  const ofMode = map?.[mode];
  return withEntry(
    map ?? {},
    mode,
    withEntry(ofMode, asset, withEntry(ofMode?.[asset], method, uid)),
  );
}

/** A getter and a setter, both over what is stored at the moment of the call. */
export function useLastUsedAddressUID() {
  const { sdkLocalStorage } = useFundingSDKContext();
  const [followed, store] = useFundingSDKLocalStorage(STORAGE_KEY);
  const getLastUsed = useCallback(
    ({ mode, asset, method }: MethodSelection) =>
      mode && asset && method
        ? (sdkLocalStorage.getItem(STORAGE_KEY) ?? followed)?.[mode]?.[asset]?.[method]
        : undefined,
    [sdkLocalStorage, followed],
  );
  // Starts from the stored map and not from the rendered one, so entries written since the last
  // render are kept.
  const setLastUsed = useCallback(
    (selection: MethodSelection, uid: string | undefined) =>
      store(
        withLastUsedAddress(sdkLocalStorage.getItem(STORAGE_KEY), selection, uid),
        TTL_NEVER_EXPIRE,
      ),
    [sdkLocalStorage, store],
  );
  return [getLastUsed, setLastUsed] as const;
}
