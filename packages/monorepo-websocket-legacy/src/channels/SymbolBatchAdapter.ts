/*
 * Counts subscribers per key and turns many calls into few batch requests, handed to two
 * callbacks. A new key waits in pendingSubscribes until a short timer flushes it into a numbered
 * batch. When its last subscriber leaves, the key is marked in that batch, and a second timer
 * sends the unsubscribe once all keys of the batch are marked. A key that returns before then
 * either revives its batch or goes into a new one. Callers must give back each key as often as
 * they took it.
 */
import { getLogger } from '@frontend/logger';

const logger = getLogger('SymbolBatchAdapter');

type SendBatch<Params> = (params: Params[], batch: { batchId: number }) => void;

export interface SymbolBatchAdapterConfig<Params> {
  /**
   * Gets only parameters whose key had no subscriber and could not be revived.
   */
  onSubscribe: SendBatch<Params>;
  /** Gets all parameters of one earlier batch. */
  onUnsubscribe: SendBatch<Params>;
  /**
   * Must give the same key on subscribe and unsubscribe. The default is JSON.stringify, for which
   * { a, b } and { b, a } are different keys.
   */
  serializeKey?: (params: Params) => string;
  /**
   * Quiet time before a flush, 50 by default; each new key starts it anew.
   */
  subscribeDelayMs?: number;
  /**
   * 1000 by default, which gives a key time to come back before its batch ends.
   */
  unsubscribeDelayMs?: number;
}

interface SubscribeBatch<Params> {
  keys: string[];
  params: Params[];
  /** Keys that no subscriber wants any more. */
  readyToUnsubscribe: Set<string>;
}

type Timer = ReturnType<typeof setTimeout>;

/**
 * Comparing sizes is enough, because the set only ever holds keys of its own batch.
 */
const isReleased = ({ keys, readyToUnsubscribe }: SubscribeBatch<unknown>) =>
  keys.length === readyToUnsubscribe.size;

/**
 * Gathers subscriptions into few requests. What was subscribed together is also unsubscribed
 * together: a batch stays on the socket until nobody wants any of its keys.
 */
export class SymbolBatchAdapter<Params> {
  /**
   * Not reset by dispose, so an id is never used twice by one adapter.
   */
  private nextSubscribeBatchId = 1;
  /**
   * Holds no zeros: a key without subscribers is absent.
   */
  private readonly refCounts = new Map<string, number>();
  private readonly pendingSubscribes = new Map<string, Params>();
  private readonly subscribeBatches = new Map<number, SubscribeBatch<Params>>();
  /**
   * The batch that currently serves a key; a later batch with the same key replaces the entry.
   */
  private readonly activeSubscribeBatchByKey = new Map<string, number>();
  /**
   * Keys released from a batch that has not been unsubscribed yet, which is where revive looks.
   */
  private readonly pendingUnsubscribeBatchByKey = new Map<string, number>();
  /** Only tells the log how many callers there are. */
  private readonly activeBatches = new Map<string, string[]>();
  private subscribeTimer: Timer | undefined;
  private unsubscribeTimer: Timer | undefined;

  constructor(private readonly config: SymbolBatchAdapterConfig<Params>) {}

  subscribe(list: readonly Params[]): void {
    const entries = list.map((params) => ({ key: this.keyOf(params), params }));
    const keys = entries.map(({ key }) => key);
    this.logCall('subscribe', keys);
    this.activeBatches.set(this.batchKeyOf(keys), keys);

    let hasNew = false;
    for (const { key, params } of entries) {
      const count = this.refCounts.get(key) ?? 0;
      // Only a key without subscribers needs a request, and revive runs only for such a key. A key
      // listed twice is added once but counted twice.
      if (count === 0 && !this.revive(key)) {
        this.pendingSubscribes.set(key, params);
        hasNew = true;
      }
      this.refCounts.set(key, count + 1);
    }
    if (!hasNew) return;
    logger.debug('subscribe: scheduling flush', {
      extra: { pendingCount: this.pendingSubscribes.size },
    });
    clearTimeout(this.subscribeTimer);
    this.subscribeTimer = setTimeout(this.flushSubscribes, this.config.subscribeDelayMs ?? 50);
  }

  unsubscribe(list: readonly Params[]): void {
    const keys = list.map((params) => this.keyOf(params));
    this.logCall('unsubscribe', keys);
    this.activeBatches.delete(this.batchKeyOf(keys));

    // Calls release for its effect on the counts too, so it must run for every key before the
    // early return.
    const released = keys.filter((key) => this.release(key));
    if (released.length === 0) return;
    logger.debug('unsubscribe: scheduling flush', {
      extra: { trackedSubscribeBatches: this.subscribeBatches.size },
    });
    clearTimeout(this.unsubscribeTimer);
    this.unsubscribeTimer = setTimeout(
      this.flushUnsubscribes,
      this.config.unsubscribeDelayMs ?? 1000,
    );
  }

  /** Forgets everything and sends nothing. */
  dispose(): void {
    logger.debug('dispose', {
      extra: {
        pendingSubscribes: this.pendingSubscribes.size,
        subscribeBatches: this.subscribeBatches.size,
        pendingUnsubscribeBatchByKey: this.pendingUnsubscribeBatchByKey.size,
        activeBatches: this.activeBatches.size,
        refCounts: this.refCounts.size,
      },
    });
    clearTimeout(this.subscribeTimer);
    clearTimeout(this.unsubscribeTimer);
    this.refCounts.clear();
    this.pendingSubscribes.clear();
    this.subscribeBatches.clear();
    this.activeSubscribeBatchByKey.clear();
    this.pendingUnsubscribeBatchByKey.clear();
    this.activeBatches.clear();
  }

  private keyOf(params: Params): string {
    return this.config.serializeKey?.(params) ?? JSON.stringify(params);
  }

  /**
   * Sorted, so that [B, A] and [A, B] give the same entry.
   */
  private batchKeyOf(keys: readonly string[]): string {
    return [...keys].sort().join('\0');
  }

  private logCall(call: string, keys: readonly string[]): void {
    logger.debug(call, {
      extra: { keyCount: keys.length, activeBatches: this.activeBatches.size },
    });
  }

  /** Takes a released key back if it is still subscribed and had a batch to itself. */
  private revive(key: string): boolean {
    const batchId = this.pendingUnsubscribeBatchByKey.get(key);
    if (batchId === undefined) return false;
    const batch = this.subscribeBatches.get(batchId);
    // The batch has already ended, so the stale entry goes and the key needs a new subscribe.
    if (!batch) {
      this.pendingUnsubscribeBatchByKey.delete(key);
      return false;
    }
    // The key's subscription still runs, so removing the mark is enough and no request is sent.
    // The pending timer then finds nothing released here.
    if (batch.keys.length === 1) {
      batch.readyToUnsubscribe.delete(key);
      this.activeSubscribeBatchByKey.set(key, batchId);
      this.pendingUnsubscribeBatchByKey.delete(key);
      return true;
    }
    // The whole batch only waits for its timer. Flushing now sends its unsubscribe before the new
    // subscribe; otherwise it would follow that one. Other released batches end with it.
    if (isReleased(batch)) {
      clearTimeout(this.unsubscribeTimer);
      this.flushUnsubscribes();
    }
    // Others may still hold the old batch, so the key joins a new one and for a while is in both.
    return false;
  }

  /** Takes one subscriber away; true when that leaves the key to be unsubscribed. */
  private release(key: string): boolean {
    const count = this.refCounts.get(key) ?? 0;
    if (count === 0) {
      logger.debug('unsubscribe: skipping key with no refs', { extra: { key } });
      return false;
    }
    if (count > 1) {
      this.refCounts.set(key, count - 1);
      return false;
    }
    // Must go before the checks below: whatever they find, this key has no subscriber left.
    this.refCounts.delete(key);
    // It was never sent, so there is nothing to unsubscribe; the subscribe timer sends whatever
    // remains, or nothing.
    if (this.pendingSubscribes.delete(key)) {
      logger.debug('unsubscribe: cancelled pending subscribe', { extra: { key } });
      return false;
    }
    const subscribeBatchId = this.activeSubscribeBatchByKey.get(key);
    if (subscribeBatchId === undefined) {
      logger.debug('unsubscribe: no active subscribe batch for key', { extra: { key } });
      return false;
    }
    this.activeSubscribeBatchByKey.delete(key);
    const batch = this.subscribeBatches.get(subscribeBatchId);
    if (!batch) {
      logger.debug('unsubscribe: missing subscribe batch state', {
        extra: { key, subscribeBatchId },
      });
      return false;
    }
    batch.readyToUnsubscribe.add(key);
    this.pendingUnsubscribeBatchByKey.set(key, subscribeBatchId);
    return true;
  }

  /**
   * An arrow function, so that this still holds when setTimeout calls it.
   */
  private readonly flushSubscribes = (): void => {
    this.subscribeTimer = undefined;
    if (this.pendingSubscribes.size === 0) return;
    const batchId = this.nextSubscribeBatchId;
    this.nextSubscribeBatchId += 1;
    const keys = [...this.pendingSubscribes.keys()];
    const params = [...this.pendingSubscribes.values()];
    logger.debug('flushSubscribes', { extra: { count: keys.length, batchId } });
    // All records are in place before the callback runs, so a call back into the adapter from
    // there sees this batch.
    this.subscribeBatches.set(batchId, { keys, params, readyToUnsubscribe: new Set() });
    for (const key of keys) this.activeSubscribeBatchByKey.set(key, batchId);
    this.pendingSubscribes.clear();
    this.config.onSubscribe(params, { batchId });
  };

  private readonly flushUnsubscribes = (): void => {
    this.unsubscribeTimer = undefined;
    for (const [batchId, batch] of this.subscribeBatches) {
      if (!isReleased(batch)) continue;
      const { keys, params } = batch;
      logger.debug('flushUnsubscribes', { extra: { count: keys.length, batchId } });
      for (const key of keys) {
        // The key may since have joined a newer batch and been released from that one; its entry
        // then belongs there and must stay.
        if (this.pendingUnsubscribeBatchByKey.get(key) === batchId) {
          this.pendingUnsubscribeBatchByKey.delete(key);
        }
      }
      // Deleting the current entry while looping over a Map is allowed. It comes before the
      // callback, so the batch cannot be sent twice.
      this.subscribeBatches.delete(batchId);
      this.config.onUnsubscribe(params, { batchId });
    }
  };
}
