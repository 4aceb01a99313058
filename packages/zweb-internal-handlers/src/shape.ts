// A schema library would add some 400 kB to the start, where the first answers are checked.
import { isRecord } from '@frontend/guards';

/** What an answer must be like for the app to rely on it. Whatever it doesn't name passes. */
export interface Shape<Type> {
  /**
   * The way to the first value that doesn't fit, such as ".assets[0].asset"; "" for this one. What the
   * app can do without is taken out of the value instead, as `leftOut` tells.
   */
  findMisfit(value: unknown): string | undefined;
  /** What a value means that the backend has written in another form, such as 5 for "5". */
  convert?(value: unknown): unknown;
  /** What it is made of. The development backend makes its sparsest answers from it. */
  readonly made?: Structure;
  /** Of a field that may be missing, and what its reader meets then. */
  readonly absence?: Absence;
  readonly otherwise?: unknown;
  /** Only carries the type. */
  readonly type?: [Type];
}

export type Structure =
  | { of: 'record'; fields: Fields }
  | { of: 'list'; item: Shape<unknown>; isOrdered?: boolean; isOpen: boolean }
  | { of: 'table'; item: Shape<unknown> }
  | { of: 'either'; options: Shape<unknown>[] }
  | { of: 'kind' };

/** What it tells that a field is missing. */
export type Absence = 'unknown' | 'none' | 'free';

interface OptionalShape<Type> extends Shape<Type> {
  readonly absence: Absence;
}

export type TypeOf<Of extends Shape<unknown>> = NonNullable<Of['type']>[0];

type Fields = Record<string, Shape<unknown>>;

type Flat<Type> = { [Name in keyof Type]: Type[Name] };

type RecordOf<Of extends Fields> = Flat<
  {
    [Name in keyof Of as Of[Name] extends { absence: Absence } ? never : Name]: TypeOf<Of[Name]>;
  } & {
    [Name in keyof Of as Of[Name] extends { absence: Absence } ? Name : never]?: TypeOf<Of[Name]>;
  }
>;

const where = <Type>(
  fits: (value: unknown) => boolean,
  convert?: Shape<Type>['convert'],
): Shape<Type> => ({
  findMisfit: (value) => (fits(value) ? undefined : ''),
  ...(convert && { convert }),
});

const DECIMAL = /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i;

/** No amount, price or count comes near it, so what does is damaged. */
const BEYOND_ANY_FIGURE = 1e30;

export const isFigure = (value: unknown): value is number =>
  typeof value === 'number' && Math.abs(value) < BEYOND_ANY_FIGURE;

const isDecimal = (value: unknown) =>
  typeof value === 'string' && DECIMAL.test(value) && isFigure(Number(value));

/** Some backends write figures as numbers, some as text, and some change their mind. */
const toText = (value: unknown) => (typeof value === 'number' ? String(value) : undefined);
const toNumber = (value: unknown) => (isDecimal(value) ? Number(value) : undefined);

export const text = where<string>((value) => typeof value === 'string', toText);
export const number = where<number>(isFigure, toNumber);
/** How many decimals a figure has. The formatters throw at any other number. */
export const places = where<number>(
  (value) => Number.isInteger(value) && Number(value) >= 0 && Number(value) <= 20,
  toNumber,
);
export const boolean = where<boolean>((value) => typeof value === 'boolean');
/** Text that can be computed with. */
export const decimal = where<string>(isDecimal, toText);
/** As `decimal`, for what can't be less than nothing. */
export const amount = where<string>((value) => isDecimal(value) && Number(value) >= 0, toText);
/** As `decimal`, for what an amount is divided by. */
export const price = where<string>((value) => isDecimal(value) && Number(value) > 0, toText);
/** A figure that the app takes as a number or as decimal text, whichever comes. */
export const numeric = where<number | string>((value) => isFigure(value) || isDecimal(value));
/** As `numeric`, for what the customer is charged. */
export const charge = where<number | string>(
  (value) => (isFigure(value) || isDecimal(value)) && Number(value) >= 0,
);

/** Typed as the values known today; any other text passes, so a reader needs a default case. */
export const oneOf = <Known extends string>() =>
  ({ ...text, made: { of: 'kind' } }) as unknown as Shape<Known>;

/** As text, or in milliseconds since the epoch: a date can be built from either. */
export const time = where<string | number>(
  (value) =>
    (typeof value === 'string' || isFigure(value)) && !Number.isNaN(new Date(value).getTime()),
  toNumber,
);

export const exactly = <const Value>(wanted: Value) => where<Value>((value) => value === wanted);

/** Typed, and taken on trust: for what its reader checks, or no figure depends on. */
export const unchecked = <Type = unknown>() => where<Type>(() => true);

/**
 * A field that may be missing, or `null`. What that tells decides on the rest:
 * - "unknown": nothing. The backend leaves it out whenever it likes, and so do we what can't be read.
 * - "none": that there is none, as an empty text does. What can't be read is something, so its record
 *   is refused.
 * - "free": that nothing is charged or limited. Not even an empty text may be taken for that.
 *
 * The reader meets nothing in its place, or what is named as `otherwise`.
 */
export function optional<Type>(shape: Shape<Type>, absence?: Absence): OptionalShape<Type>;
export function optional<Type>(shape: Shape<Type>, absence: Absence, otherwise: Type): Shape<Type>;
export function optional<Type>(
  shape: Shape<Type>,
  absence: Absence = 'unknown',
  otherwise?: Type,
): OptionalShape<Type> {
  return { ...shape, absence, otherwise };
}

const isMissing = (value: unknown, absence: Absence) =>
  value === undefined || value === null || (value === '' && absence !== 'free');

/** A record, or a list by its indices. */
type Holder = Record<string | number, unknown>;

function leaveOut(holder: Holder, key: string | number, { otherwise }: Shape<unknown>): void {
  if (otherwise !== undefined) holder[key] = otherwise;
  else if (key in holder) delete holder[key];
}

/** The ways to what the present check has taken out. */
const leftOut: string[] = [];

/** Reads one value in its place: puts it in the app's own form, or takes it out if it may be missing. */
function findMisfitAt(
  holder: Holder,
  key: string | number,
  shape: Shape<unknown>,
  way = typeof key === 'number' ? `[${key}]` : `.${key}`,
): string | undefined {
  const value = holder[key];
  if (shape.absence && isMissing(value, shape.absence)) {
    leaveOut(holder, key, shape);
    return undefined;
  }
  const before = leftOut.length;
  const misfit = shape.findMisfit(value);
  if (misfit === undefined) {
    for (let at = before; at < leftOut.length; at += 1) leftOut[at] = way + leftOut[at];
    return undefined;
  }
  leftOut.length = before;
  const converted = shape.convert?.(value);
  if (converted !== undefined && shape.findMisfit(converted) === undefined) {
    holder[key] = converted;
    return undefined;
  }
  if (shape.absence !== 'unknown') return way + misfit;
  leaveOut(holder, key, shape);
  leftOut.push(way + misfit);
  return undefined;
}

export const either = <One, Other>(one: Shape<One>, other: Shape<Other>): Shape<One | Other> => ({
  made: { of: 'either', options: [one, other] },
  findMisfit(value) {
    const before = leftOut.length;
    if (other.findMisfit(value) === undefined) return undefined;
    leftOut.length = before;
    return one.findMisfit(value);
  },
  convert: (value) => one.convert?.(value) ?? other.convert?.(value),
});

export const nullable = <Type>(shape: Shape<Type>) => either(shape, exactly(null));

/** For a rule between the parts of a value, asked once each of them fits. */
export const refined = <Type>(
  shape: Shape<Type>,
  holds: (value: Type) => boolean,
): Shape<Type> => ({
  ...shape,
  findMisfit: (value) => shape.findMisfit(value) ?? (holds(value as Type) ? undefined : ''),
});

type IsOurs = (entry: Record<string, unknown>) => boolean;

interface Entries {
  item: Shape<unknown>;
  isComplete: boolean;
  isOurs?: IsOurs;
}

/** So many lists had to do without an entry of ours, those within an entry not counted. */
let gaps = 0;

/** Reads the entries of a list or a table, and takes out those to do without. */
function findMisfitAmong(
  holder: Holder,
  keys: Iterable<string | number>,
  { item, isComplete, isOurs }: Entries,
  takeOut: (key: string | number) => void,
): string | undefined {
  const gapsBefore = gaps;
  const misfits: (string | number)[] = [];
  let firstOfOurs: string | undefined;
  let isAnyRead = false;
  for (const key of keys) {
    // The keys of a table are content, and so stay out of the way.
    const misfit = findMisfitAt(holder, key, item, typeof key === 'string' ? '.*' : undefined);
    if (misfit === undefined) {
      isAnyRead = true;
      continue;
    }
    misfits.push(key);
    const entry = holder[key];
    if (isOurs && !(isRecord(entry) && isOurs(entry))) continue;
    if (isComplete) return misfit;
    firstOfOurs ??= misfit;
    leftOut.push(misfit);
  }
  // Where nothing can be read there is no telling that there is nothing.
  if (!isAnyRead && firstOfOurs !== undefined) return firstOfOurs;
  gaps = gapsBefore + (firstOfOurs === undefined ? 0 : 1);
  // From the end, so that the indices before it still hold.
  misfits.reverse().forEach(takeOut);
  return undefined;
}

const listOf = <Item>(entries: Entries): Shape<Item[]> => ({
  made: {
    of: 'list',
    item: entries.item,
    isOpen: !entries.isComplete || entries.isOurs !== undefined,
  },
  findMisfit: (value) =>
    Array.isArray(value)
      ? findMisfitAmong(value as unknown as Holder, value.keys(), entries, (index) =>
          value.splice(Number(index), 1),
        )
      : '',
});

const tableOf = <Entry>(entries: Entries): Shape<Record<string, Entry>> => ({
  made: { of: 'table', item: entries.item },
  findMisfit: (value) =>
    isRecord(value)
      ? findMisfitAmong(value, Object.keys(value), entries, (key) => delete value[key])
      : '',
});

/**
 * An entry that doesn't fit is left out alone. `isOurs` is for a list that also tells of things that
 * the app doesn't know: where only such are left, the list is empty.
 */
export const list = <Item>(item: Shape<Item>, isOurs?: IsOurs) =>
  listOf<Item>({ item, isComplete: false, isOurs });

/**
 * For a list that is wrong without one of its entries: the sides of a quote, what a total is the sum
 * of, a series that goes with another. Of those that are ours, each has to fit.
 */
export const completeList = <Item>(item: Shape<Item>, isOurs?: IsOurs) =>
  listOf<Item>({ item, isComplete: true, isOurs });

/** Entries by keys of the answer's own choosing. One that doesn't fit is left out alone. */
export const table = <Entry>(item: Shape<Entry>) => tableOf<Entry>({ item, isComplete: false });

/** As `completeList`. */
export const completeTable = <Entry>(item: Shape<Entry>) =>
  tableOf<Entry>({ item, isComplete: true });

/** Says that the backend promises the order of a list, and so its readers may rely on it. */
export const ordered = <Item>(entries: Shape<Item[]>): Shape<Item[]> =>
  entries.made?.of === 'list'
    ? { ...entries, made: { ...entries.made, isOrdered: true } }
    : entries;

/** For a chart: whatever order the moments come in, the app has the earliest first. */
export function series<Point extends { time: number | string }>(
  point: Shape<Point>,
): Shape<Point[]> {
  const points = list(point);
  return {
    ...points,
    findMisfit(value) {
      const misfit = points.findMisfit(value);
      if (misfit !== undefined) return misfit;
      (value as Point[]).sort((one, other) => Number(one.time) - Number(other.time));
      return undefined;
    },
  };
}

export function record<Of extends Fields>(fields: Of): Shape<RecordOf<Of>> {
  const names = Object.keys(fields);
  return {
    made: { of: 'record', fields },
    findMisfit(value) {
      if (!isRecord(value)) return '';
      for (const name of names) {
        const misfit = findMisfitAt(value, name, fields[name] as Shape<unknown>);
        if (misfit !== undefined) return misfit;
      }
      return undefined;
    },
  };
}

/**
 * For a record whose list is also added up. Where an entry had to be left out, it says so: the others
 * can be shown, but their sum is not the whole.
 */
export const summed = <Type>({
  made,
  findMisfit,
}: Shape<Type>): Shape<Type & { isIncomplete?: true }> => ({
  made,
  findMisfit(value) {
    const gapsBefore = gaps;
    const misfit = findMisfit(value);
    if (isRecord(value) && gaps > gapsBefore) value.isIncomplete = true;
    return misfit;
  },
});

/** Checks a whole answer, and hands on the ways to what it was read without. */
export function findMisfitOf(
  shape: Shape<unknown>,
  answer: unknown,
  onLeftOut: (ways: string[]) => void,
): string | undefined {
  leftOut.length = 0;
  const misfit = shape.findMisfit(answer);
  if (misfit === undefined && leftOut.length > 0) onLeftOut([...leftOut]);
  return misfit;
}
