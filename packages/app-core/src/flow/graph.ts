import { getLogger } from '@frontend/logger';

const logger = getLogger('flow');

/** A value that can be read and followed, also outside screens. */
export interface Flow<Value> {
  /** The current value; a derivation that reads it here is made again when it changes. */
  get: () => Value;
  /** The current value, without following it. */
  peek: () => Value;
  /** Tells of each change; the returned function ends the subscription. */
  subscribe: (listener: (value: Value) => void) => () => void;
}

export const isObservable = (value: object): value is Pick<Flow<unknown>, 'get' | 'subscribe'> =>
  'get' in value &&
  'subscribe' in value &&
  typeof value.get === 'function' &&
  typeof value.subscribe === 'function';

interface Observer {
  invalidate(): void;
}

/** The derivation that `get` reports its reads to. */
let reader: Derivation<unknown> | undefined;
let evaluations = 0;
let delivering = false;
const deliveries = new Set<() => void>();

/**
 * A change first marks everything that depends on it and only then tells the listeners, so that
 * none of them sees one half of the flows new and the other half old.
 */
function deliver(): void {
  if (delivering || evaluations > 0) return;
  delivering = true;
  for (const delivery of deliveries) {
    deliveries.delete(delivery);
    try {
      delivery();
    } catch (error) {
      logger.error('A listener failed', { error });
    }
  }
  delivering = false;
}

function readAs<Result>(next: typeof reader, read: () => Result): Result {
  const previous = reader;
  reader = next;
  evaluations += 1;
  try {
    return read();
  } finally {
    reader = previous;
    evaluations -= 1;
  }
}

/** Reads without telling the derivation in progress. */
export const untracked = <Result>(read: () => Result): Result => readAs(undefined, read);

export abstract class FlowNode<Value> implements Flow<Value> {
  /** Rises with each change of the value, so that dependants can tell whether they are current. */
  version = 0;
  protected value!: Value;
  protected failure: { error: unknown } | undefined;
  private readonly observers = new Set<Observer>();

  get = (): Value => {
    reader?.follow(this);
    return this.peek();
  };

  peek = (): Value => {
    this.refresh();
    if (this.failure) throw this.failure.error;
    return this.value;
  };

  subscribe = (listener: (value: Value) => void): (() => void) => {
    let seen: number | undefined;
    const delivery = () => {
      if (!this.observers.has(observer)) return;
      this.refresh();
      if (this.version === seen) return;
      seen = this.version;
      listener(this.peek());
    };
    const observer = { invalidate: () => deliveries.add(delivery) };
    this.addObserver(observer);
    this.refresh();
    seen = this.version;
    return () => this.removeObserver(observer);
  };

  addObserver(observer: Observer): void {
    if (this.observers.has(observer)) return;
    this.observers.add(observer);
    if (this.observers.size === 1) this.start();
  }

  removeObserver(observer: Observer): void {
    if (this.observers.delete(observer) && !this.isObserved) this.stop();
  }

  dispose = (): void => {
    this.observers.clear();
    this.stop();
  };

  /** Brings value and version up to date. Never throws. */
  abstract refresh(): void;

  protected get isObserved(): boolean {
    return this.observers.size > 0;
  }

  /** The first observer has come. */
  protected start(): void {}

  /** The last observer has left. */
  protected stop(): void {}

  protected invalidateObservers(): void {
    for (const observer of [...this.observers]) observer.invalidate();
  }

  protected adopt(value: Value, isChange = !Object.is(value, this.value)): void {
    if (!isChange && !this.failure && this.version > 0) return;
    this.value = value;
    this.failure = undefined;
    this.version += 1;
  }

  protected publish(value: Value, isChange?: boolean): void {
    const { version } = this;
    this.adopt(value, isChange);
    if (this.version === version) return;
    this.invalidateObservers();
    deliver();
  }
}

/** While observed it waits to be told of changes; otherwise each read checks what it read last. */
export class Derivation<Value> extends FlowNode<Value> implements Observer {
  private dependencies = new Map<FlowNode<unknown>, number>();
  private isStale = true;

  constructor(private readonly derive: () => Value) {
    super();
  }

  follow(node: FlowNode<unknown>): void {
    if (this.dependencies.has(node)) return;
    if (this.isObserved) node.addObserver(this);
    node.refresh();
    this.dependencies.set(node, node.version);
  }

  invalidate(): void {
    if (this.isStale) return;
    this.isStale = true;
    this.invalidateObservers();
  }

  refresh(): void {
    if (this.isObserved && !this.isStale) return;
    this.isStale = false;
    if (!this.isCurrent()) this.evaluate();
  }

  protected override start(): void {
    this.isStale = true;
    for (const node of this.dependencies.keys()) node.addObserver(this);
  }

  protected override stop(): void {
    for (const node of this.dependencies.keys()) node.removeObserver(this);
  }

  private isCurrent(): boolean {
    if (this.version === 0) return false;
    for (const [node, version] of this.dependencies) {
      node.refresh();
      if (node.version !== version) return false;
    }
    return true;
  }

  private evaluate(): void {
    const previous = this.dependencies;
    this.dependencies = new Map();
    try {
      this.adopt(readAs(this, this.derive));
    } catch (error) {
      this.failure = { error };
      this.version += 1;
    }
    for (const node of previous.keys()) {
      if (!this.dependencies.has(node)) node.removeObserver(this);
    }
    deliver();
  }
}

/** A flow whose value is what `derive` gives for the flows it reads through `get`. */
export const flow$ = <Value>(derive: () => Value): Flow<Value> => new Derivation(derive);
