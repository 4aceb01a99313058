import { type Absence, findMisfit, type Shape } from '@frontend/zweb-internal-handlers';
import { type World, worldState } from './world';

/** Whether answers hold no more than the app may count on. */
export const sparseState = worldState(() => ({ isOn: process.env.SPARSE === '1' }));

/** In turns, so that each way of saying nothing is met, and the same one each time. */
const sayNothing = (name: string, absence: Absence) =>
  [undefined, null, absence === 'free' ? undefined : ''][name.length % 3];

const UNKNOWN_KIND = 'sandbox_unheard_of';

/** An entry of a kind that the app has never heard of: it says what it is, and little else. */
function toUnknownKind(item: Shape<unknown>, entry: unknown): unknown {
  if (item.made?.of !== 'record' || typeof entry !== 'object' || entry === null) return {};
  const kinds = Object.entries(item.made.fields).filter(([, field]) => field.made?.of === 'kind');
  const id = 'id' in entry && { id: UNKNOWN_KIND };
  return { ...id, ...Object.fromEntries(kinds.map(([name]) => [name, UNKNOWN_KIND])) };
}

/** The same figure in its other form, where the app takes both. */
function rewrite(shape: Shape<unknown>, value: unknown): unknown {
  const other = typeof value === 'string' ? Number(value) : String(value);
  // A number has too few digits for some amounts.
  if (typeof value === 'string' && String(other) !== value) return value;
  if (typeof value !== 'string' && typeof value !== 'number') return value;
  const isRead = findMisfit(shape, other) === undefined || shape.convert?.(other) === value;
  return isRead ? other : value;
}

/** Whether there is none, or what is taken for none. */
const isNone = ({ otherwise }: Shape<unknown>, value: unknown) =>
  value === undefined || ['null', '[]', JSON.stringify(otherwise)].includes(JSON.stringify(value));

/**
 * What is left of an answer if the backend tells no more than it has promised: whatever may be missing
 * is absent, null or empty, figures come in their other form, lists in another order unless theirs
 * is promised, and with one entry of an unknown kind.
 */
export function toSparse(shape: Shape<unknown>, value: unknown): unknown {
  const { made } = shape;
  if (made?.of === 'either') {
    const fitting = made.options.find(
      (option) => findMisfit(option, structuredClone(value)) === undefined,
    );
    return fitting ? toSparse(fitting, value) : value;
  }
  if (made?.of === 'list' && Array.isArray(value)) {
    const entries = value.map((entry) => toSparse(made.item, entry));
    if (!made.isOrdered) entries.reverse();
    return made.isOpen && entries.length > 0
      ? [...entries, toUnknownKind(made.item, value[0])]
      : entries;
  }
  if (typeof value !== 'object' || value === null) return rewrite(shape, value);
  if (made?.of === 'table') {
    return Object.fromEntries(
      Object.entries(value).map(([key, entry]) => [key, toSparse(made.item, entry)]),
    );
  }
  if (made?.of !== 'record') return value;
  const sparse: Record<string, unknown> = { ...value };
  for (const [name, field] of Object.entries(made.fields)) {
    if (field.absence && (field.absence === 'unknown' || isNone(field, sparse[name]))) {
      sparse[name] = sayNothing(name, field.absence);
    } else {
      sparse[name] = toSparse(field, sparse[name]);
    }
  }
  return sparse;
}

/** An answer as it is sent: as the feature gave it, or in the sparse mode what must be there of it. */
export const thinOut = (world: World, shape: Shape<unknown> | undefined, answer: unknown) =>
  shape && sparseState(world).isOn
    ? toSparse(shape, JSON.parse(JSON.stringify(answer ?? null)))
    : answer;
