/*
 * Keeps sent commands in a map by key from `start` until `settle`, and beside it a list of the
 * same entries. Each change to the map builds the list anew, so readers can tell by its identity
 * whether anything changed. `hydrate` replaces the whole content, for instance with what
 * `listPersisted` gave earlier.
 */
import { randomUUID } from 'expo-crypto';
import type { OrvaxCommandDelivery } from './types';

export type OrvaxCommandKind = 'create_session' | 'send_message' | 'send_tool_result' | 'cancel';

/**
 * The kind is part of the key, so one id can serve two commands: `cancel:7` and `send_message:7`
 * are separate entries.
 */
export const createOrvaxCommandDeliveryKey = (kind: OrvaxCommandKind, id: string): string =>
  `${kind}:${id}`;

interface DeliveryToStart extends Pick<OrvaxCommandDelivery, 'persistedOnRestart'> {
  kind: OrvaxCommandKind;
  id: string;
  threadId?: string;
  runId?: string;
  /** For a command that is sent again, by which the backend knows it. */
  clientRequestId?: string;
}

/** The commands that were sent and whose outcome isn't known yet. */
export class CommandDeliveryTracker {
  readonly #now: () => number;
  #deliveries = new Map<string, OrvaxCommandDelivery>();
  #list: readonly OrvaxCommandDelivery[] = [];

  constructor(now: () => number) {
    this.#now = now;
  }

  /**
   * A request id that is passed in is kept, and a new one is made only if it is undefined.
   * Starting the same kind and id again replaces the entry.
   */
  start({ id, clientRequestId = randomUUID(), ...delivery }: DeliveryToStart) {
    const key = createOrvaxCommandDeliveryKey(delivery.kind, id);
    const started = { ...delivery, key, clientRequestId, startedAt: this.#now() };
    this.#deliveries.set(key, started);
    this.#update();
    return started;
  }

  has(key: string): boolean {
    return this.#deliveries.has(key);
  }

  settle(key: string): void {
    // Settling an unknown key, or one key twice, changes nothing and leaves the list the same
    // object.
    if (this.#deliveries.delete(key)) this.#update();
  }

  /** The same list until something changes. */
  list(): readonly OrvaxCommandDelivery[] {
    return this.#list;
  }

  listPersisted(): readonly OrvaxCommandDelivery[] {
    return this.#list.filter(({ persistedOnRestart }) => persistedOnRestart);
  }

  hydrate(deliveries: readonly OrvaxCommandDelivery[]): void {
    this.#deliveries = new Map(deliveries.map((delivery) => [delivery.key, delivery]));
    this.#update();
  }

  clear(): void {
    this.hydrate([]);
  }

  #update(): void {
    // The map must be changed before this runs, or the list would show the old entries.
    this.#list = [...this.#deliveries.values()];
  }
}
