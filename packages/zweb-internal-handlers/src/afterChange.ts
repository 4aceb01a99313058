import type { ZwebResponse } from '@frontend/zweb-request';
import {
  hashKey,
  type InfiniteData,
  type InvalidateQueryFilters,
  notifyManager,
  type Query,
  type QueryCache,
  type QueryClient,
  type QueryKey,
  replaceEqualDeep,
} from '@tanstack/react-query';
import { BUILDS } from './builds';
import { createCacheKeys } from './call';
import { getSession } from './lostAnswers';
import { operationKeyPrefix } from './operationKeyPrefix';
import type { OperationDeclaration, OperationRow } from './row';
import { readsWholeData } from './selectors';

/** By then, the copies that a backend reads from mostly know of a change. */
const LAG_MS = 1000;
/** Before each further reading of what doesn't know of a change that is shown. */
const PAUSES_MS = [500, 1000, 2000];

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** After a change: reads at once, and again when even a copy that lags behind must know of it. */
export async function readAfterChange(read: () => unknown): Promise<void> {
  const session = getSession();
  await read();
  // The next customer's answers know of it. Where this reading fails, the first one stands.
  void pause(LAG_MS)
    .then(() => getSession() === session && read())
    .catch(() => undefined);
}

/**
 * After a change: marks every cached call of these operations as stale, and settles once those in use
 * are read anew. A little later they are read once more, since the first answer may come from a copy
 * that lags behind. What the customer has just chosen can't wait for that: see `showChange`.
 */
export const invalidateOperations = (
  queryClient: Pick<QueryClient, 'invalidateQueries'>,
  keys: readonly QueryKey[],
  filters?: Pick<InvalidateQueryFilters, 'predicate' | 'refetchType'>,
): Promise<void> =>
  readAfterChange(() =>
    Promise.allSettled(
      keys.map((key) =>
        queryClient.invalidateQueries({ queryKey: operationKeyPrefix(key), ...filters }),
      ),
    ),
  );

type Answer = ZwebResponse<unknown>;
type Answers = Answer | InfiniteData<Answer>;
/** The query and the payload of a call. */
type Asked = Partial<Record<string, unknown>>;
type Change = (result: never, asked: Asked) => unknown;

/** Changes that are laid over the answers of one operation, for one customer. */
class ShownChanges {
  #changes: readonly Change[] = [];
  /** How many of them the backend is still asked to save. */
  #unsaved = 0;
  /** The backend's own answers, without the changes. */
  readonly #told = new WeakMap<Query, Answers>();
  #isWriting = false;
  readonly #stopWatching: () => void;

  constructor(
    readonly queryClient: QueryClient,
    readonly row: OperationRow,
    readonly isMeant: (query: Query) => boolean,
    readonly onEnd: () => void,
  ) {
    this.#stopWatching = queryClient.getQueryCache().subscribe((event) => {
      if (event.type !== 'updated' || event.action.type !== 'success') return;
      if (this.#isWriting || !isMeant(event.query)) return;
      this.#told.set(event.query, event.query.state.data);
      this.#show(event.query);
    });
  }

  /** Gives what has to be told how the saving ended. */
  add(change: Change): (isSaved: boolean) => void {
    this.#unsaved += 1;
    this.#setChanges([...this.#changes, change]);
    return (isSaved) => {
      this.#unsaved -= 1;
      if (!isSaved) this.#setChanges(this.#changes.filter((other) => other !== change));
      if (this.#unsaved === 0) void this.#readUntilKnown();
    };
  }

  #setChanges(changes: readonly Change[]): void {
    this.#changes = changes;
    const queries = this.queryClient.getQueryCache().findAll({ predicate: this.isMeant });
    for (const query of queries) this.#show(query);
  }

  #show(query: Query): void {
    const { queryKey, state } = query;
    if (state.data === undefined) return;
    const told = this.#told.get(query) ?? (state.data as Answers);
    this.#told.set(query, told);
    const asked = Object.assign({}, ...queryKey.filter((part) => typeof part === 'object'));
    const change = (answer: Answer) => this.#changeAnswer(answer, asked);
    const changed = 'pages' in told ? { ...told, pages: told.pages.map(change) } : change(told);
    this.#isWriting = true;
    this.queryClient.setQueryData(queryKey, changed, { updatedAt: state.dataUpdatedAt });
    this.#isWriting = false;
  }

  #changeAnswer(answer: Answer, asked: Asked): Answer {
    const result = this.row.select(answer);
    if (result === undefined || result === null) return answer;
    const changed = this.#changes.reduce<unknown>((so, each) => each(so as never, asked), result);
    if (replaceEqualDeep(result, changed) === result) return answer;
    const data = readsWholeData(this.row) ? changed : { ...Object(answer.data), result: changed };
    return { ...answer, data };
  }

  /** Whether the backend tells by itself what is shown. */
  #isKnown(): boolean {
    const queries = this.queryClient
      .getQueryCache()
      .findAll({ predicate: this.isMeant, type: 'active' });
    // A screen that shows it may open only now, and read from a copy that lags.
    if (queries.length === 0) return false;
    return queries.every((query) => {
      const told = this.#told.get(query);
      return told !== undefined && replaceEqualDeep(told, query.state.data) === told;
    });
  }

  async #readUntilKnown(): Promise<void> {
    const read = () => this.queryClient.invalidateQueries({ predicate: this.isMeant });
    const changes = this.#changes;
    let isKnown = false;
    for (const ms of PAUSES_MS) {
      await read();
      await pause(ms);
      // What has been changed since has readings of its own, once it is saved.
      if (this.#changes !== changes) return;
      isKnown = this.#isKnown();
      if (isKnown) break;
    }
    this.#stopWatching();
    this.onEnd();
    // By now it isn't lagging: things have gone on, as when an order was filled at once.
    if (!isKnown) await read();
  }
}

const shownIn = new WeakMap<QueryCache, Map<string, ShownChanges>>();

type ResultOf<Row extends OperationRow> = ReturnType<Row['select']>;

/**
 * As `showChange`, for what the backend is still asked to save: the change stands for as long as that
 * takes. Tell the function that it gives whether it was saved; if not, the change is taken back.
 */
export function showUnsavedChange<Row extends OperationRow>(
  queryClient: QueryClient,
  { declaration }: { declaration: OperationDeclaration<string, Row> },
  change: (result: ResultOf<Row>, asked: Asked) => ResultOf<Row>,
  path?: Record<string, string | number>,
): (isSaved: boolean) => void {
  // Not by the beginning of its key, which is also that of the routes below.
  const hashOf = (key: QueryKey) => hashKey(operationKeyPrefix(key));
  const hash = hashOf(createCacheKeys(declaration, BUILDS.stable)({ path }));
  const session = getSession();
  const id = `${hash} ${session}`;
  const cache = queryClient.getQueryCache();
  const all = shownIn.get(cache) ?? new Map<string, ShownChanges>();
  shownIn.set(cache, all);
  const shown =
    all.get(id) ??
    new ShownChanges(
      queryClient,
      declaration.row,
      ({ queryKey }) => getSession() === session && hashOf(queryKey) === hash,
      () => all.delete(id),
    );
  all.set(id, shown);
  return shown.add(change);
}

/**
 * Shows in what is cached of an operation what a change has just brought about. It is laid over each answer
 * that doesn't know of it yet, and the operation is read again until one does, a few times at most.
 * `change` is applied again and again: it must leave a result that has it as it is. It is told what each
 * answer was asked for. Settles as soon as the screens have it, so that a button which waits for that never
 * offers the change anew.
 */
export function showChange<Row extends OperationRow>(
  queryClient: QueryClient,
  operation: { declaration: OperationDeclaration<string, Row> },
  change: (result: ResultOf<Row>, asked: Asked) => ResultOf<Row>,
  path?: Record<string, string | number>,
): Promise<void> {
  showUnsavedChange(queryClient, operation, change, path)(true);
  return new Promise((resolve) => notifyManager.schedule(resolve));
}
