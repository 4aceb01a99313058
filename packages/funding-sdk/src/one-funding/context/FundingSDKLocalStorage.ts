/*
 * Keeps typed values in a store of texts, each as JSON in a record of the value and an optional
 * expiry time. A read turns whatever is absent, unreadable or expired into null, so callers have
 * one empty case to handle. Writes and removals go to the base first and then call the key's
 * listeners, which instances over the same base object share.
 */
import { isRecord } from '@frontend/guards';
import type { SyncStorage } from '@frontend/storage';
import type { AssetAmount } from '@frontend/trading-utils';
import type { MarketCaps } from '@frontend/zweb-internal-handlers';
import type { FundingMode } from '../../core/constants';

export const TTL_NEVER_EXPIRE = -1;

type ByName<Value> = Partial<Record<string, Value>>;

/** All that the SDK keeps on the device. */
export interface StoredItems {
  /** By mode, asset and method. */
  lastUsedAddressUIDMap: Partial<Record<FundingMode, ByName<ByName<string>>>>;
  lastUsedPlaidEUInstitutions: string[];
  lastSuccessfulDepositAmount: AssetAmount;
  /** By asset, network and deposit address. */
  confirmedSatoshiTestDeposit: ByName<ByName<ByName<boolean>>>;
  isAutoEarnAssetDisclaimerAcknowledged: boolean;
  getMarketCapMap: MarketCaps['data'];
  /** By what `getInstructionsId` gives. */
  methodInstructions: ByName<boolean>;
  networkInstructions: ByName<boolean>;
}

type Listener<Key extends keyof StoredItems> = (value: StoredItems[Key] | null) => void;

// By the storage, not the instance: two providers over one storage hear each other's writes.
const listenersByStorage = new WeakMap<SyncStorage, Map<string, Set<Listener<never>>>>();

/** Structured values with a time to live, over a storage of texts. */
export class FundingSDKLocalStorage {
  /**
   * Held in memory alone, so the items last no longer than the object.
   */
  static createFallbackBaseStorage(): SyncStorage {
    const texts = new Map<string, string>();
    return {
      getItem: (key) => texts.get(key) ?? null,
      setItem: (key, text) => void texts.set(key, text),
      removeItem: (key) => void texts.delete(key),
    };
  }

  constructor(private readonly base: SyncStorage) {}

  getItem<Key extends keyof StoredItems>(key: Key): StoredItems[Key] | null {
    try {
      const entry: unknown = JSON.parse(this.base.getItem(key) ?? 'null');
      if (!isRecord(entry)) return null;
      // Written at 5000 with a time to live of 1000, an entry gets 6000: a read at 5999 gives the
      // value, one at 6000 gives null. The text stays in the base, and listeners aren't told of
      // the expiry.
      const hasExpired = typeof entry.expiresAt === 'number' && entry.expiresAt <= Date.now();
      return hasExpired ? null : ((entry.value as StoredItems[Key] | undefined) ?? null);
    } catch {
      return null;
    }
  }

  setItem<Key extends keyof StoredItems>(
    key: Key,
    value: StoredItems[Key],
    timeToLive = TTL_NEVER_EXPIRE,
  ): void {
    // JSON drops an undefined field, so such an entry holds no number to compare and doesn't
    // expire.
    const expiresAt = timeToLive === TTL_NEVER_EXPIRE ? undefined : Date.now() + timeToLive;
    this.base.setItem(key, JSON.stringify({ value, expiresAt }));
    // Loops over a copy, so that a listener may subscribe or unsubscribe meanwhile without
    // changing who is called this time.
    for (const listener of [...this.listenersOf(key)]) listener(value);
  }

  removeItem(key: keyof StoredItems): void {
    this.base.removeItem(key);
    for (const listener of [...this.listenersOf(key)]) listener(null);
  }

  subscribe<Key extends keyof StoredItems>(key: Key, listener: Listener<Key>): () => void {
    const listeners = this.listenersOf(key);
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }

  private listenersOf<Key extends keyof StoredItems>(key: Key): Set<Listener<Key>> {
    // Made on first use and then kept, so that a subscription and a later write reach the same
    // set.
    const byKey = listenersByStorage.get(this.base) ?? new Map();
    listenersByStorage.set(this.base, byKey);
    if (!byKey.has(key)) byKey.set(key, new Set());
    return byKey.get(key);
  }
}
