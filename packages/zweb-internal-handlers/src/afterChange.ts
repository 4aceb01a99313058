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
/** The query and the payload of a call. */
type Asked = Partial<Record<string, unknown>>;

/** Changes that are laid over the answers of one operation. */
interface Shown {
  changes: ((result: never, asked: Asked) => unknown)[];
  /** Of the readings that are left. */
  pauses: number[];
  isLagging: boolean;
}

const shownIn = new WeakMap<QueryCache, Map<string, Shown>>();

type ResultOf<Row extends OperationRow> = ReturnType<Row['select']>;

/**
 * Shows in what is cached of an operation what a change has just brought about. It is laid over each answer
 * that doesn't know of it yet, and the operation is read again until one does, a few times at most.
 * `change` is applied again and again: it must leave a result that has it as it is. It is told what each
 * answer was asked for. Settles as soon as the screens have it, so that a button which waits for that never
 * offers the change anew.
 */
export function showChange<Row extends OperationRow>(
  queryClient: QueryClient,
  { declaration }: { declaration: OperationDeclaration<string, Row> },
  change: (result: ResultOf<Row>, asked: Asked) => ResultOf<Row>,
  path?: Record<string, string | number>,
): Promise<void> {
  const { row } = declaration;
  const cache = queryClient.getQueryCache();
  const id = hashKey(operationKeyPrefix(createCacheKeys(declaration, BUILDS.stable)({ path })));
  // Not by the beginning of its key, which is also that of the routes below.
  const isMeant = (query: Query) => hashKey(operationKeyPrefix(query.queryKey)) === id;

  function changeAnswer(shown: Shown, answer: Answer, asked: Asked): Answer {
    const result = row.select(answer);
    if (result === undefined || result === null) return answer;
    const changed = shown.changes.reduce<unknown>((so, each) => each(so as never, asked), result);
    if (replaceEqualDeep(result, changed) === result) return answer;
    shown.isLagging = true;
    const data = readsWholeData(row) ? changed : { ...Object(answer.data), result: changed };
    return { ...answer, data };
  }

  function show(shown: Shown, { queryKey, state }: Query): void {
    const data = state.data as Answer | InfiniteData<Answer> | undefined;
    if (data === undefined) return;
    const asked = Object.assign({}, ...queryKey.filter((part) => typeof part === 'object'));
    const changed =
      'pages' in data
        ? { ...data, pages: data.pages.map((page) => changeAnswer(shown, page, asked)) }
        : changeAnswer(shown, data, asked);
    queryClient.setQueryData(queryKey, changed, { updatedAt: state.dataUpdatedAt });
  }

  async function follow(shown: Shown): Promise<void> {
    const stop = cache.subscribe((event) => {
      if (!isMeant(event.query)) return;
      // The customer has left.
      if (event.type === 'removed') shown.changes = [];
      if (event.type === 'updated' && event.action.type === 'success' && !event.action.manual)
        show(shown, event.query);
    });
    for (let ms = shown.pauses.shift(); ms !== undefined; ms = shown.pauses.shift()) {
      shown.isLagging = false;
      await queryClient.invalidateQueries({ predicate: isMeant });
      await pause(ms);
      if (!shown.isLagging) break;
    }
    stop();
    shownIn.get(cache)?.delete(id);
    // By now it isn't lagging: things have gone on, as when an order was filled at once.
    if (shown.isLagging) await queryClient.invalidateQueries({ predicate: isMeant });
  }

  const all = shownIn.get(cache) ?? new Map<string, Shown>();
  shownIn.set(cache, all);
  const known = all.get(id);
  const shown = known ?? { changes: [], pauses: [], isLagging: true };
  shown.changes.push(change);
  shown.pauses = [...PAUSES_MS];
  for (const query of cache.findAll({ predicate: isMeant })) show(shown, query);
  if (!known) {
    all.set(id, shown);
    void follow(shown);
  }
  return new Promise((resolve) => notifyManager.schedule(resolve));
}
