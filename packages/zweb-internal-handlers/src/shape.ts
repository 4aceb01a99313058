// A schema library would add some 400 kB to the start, where the first answers are checked.
import { isRecord } from '@frontend/guards';

/** What was taken out of a value that can do without. */
interface LeftOut {
  ways: string[];
  /** Of a list, an entry of ours; those within an entry don't count. */
  hasGap: boolean;
}

/** Of a value that can't be read, the way to what doesn't fit: ".assets[0].asset", or "" for itself. */
type Finding = string | LeftOut | undefined;

/** What an answer must be like for the app to rely on it. Whatever it doesn't name passes. */
export interface Shape<Type> {
  /** Also takes out of the value what doesn't fit and can be done without. */
  read(value: unknown): Finding;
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
  read: (value) => (fits(value) ? undefined : ''),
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

/** Times in seconds since the epoch. A date is built from a thousand times as much. */
export const unixSeconds = number;
/** Times as text, or in milliseconds since the epoch: a date can be built from either. */
export const dateOrMs = where<string | number>(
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

const isMisfit = (finding: Finding): finding is string => typeof finding === 'string';

/** Puts one value in the app's own form, or takes it out if it may be missing. */
function readAt(
  holder: Holder,
  key: string | number,
  shape: Shape<unknown>,
  way = typeof key === 'number' ? `[${key}]` : `.${key}`,
): Finding {
  const value = holder[key];
  if (shape.absence && isMissing(value, shape.absence)) {
    leaveOut(holder, key, shape);
    return undefined;
  }
  const finding = shape.read(value);
  if (!isMisfit(finding)) {
    if (finding) finding.ways = finding.ways.map((inner) => way + inner);
    return finding;
  }
  const converted = shape.convert?.(value);
  if (converted !== undefined && !isMisfit(shape.read(converted))) {
    holder[key] = converted;
    return undefined;
  }
  if (shape.absence !== 'unknown') return way + finding;
  leaveOut(holder, key, shape);
  return { ways: [way + finding], hasGap: false };
}

export const either = <One, Other>(one: Shape<One>, other: Shape<Other>): Shape<One | Other> => ({
  made: { of: 'either', options: [one, other] },
  read(value) {
    const finding = other.read(value);
    return isMisfit(finding) ? one.read(value) : finding;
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
  read(value) {
    const finding = shape.read(value);
    return isMisfit(finding) || holds(value as Type) ? finding : '';
  },
});

type IsOurs = (entry: Record<string, unknown>) => boolean;

interface Entries {
  item: Shape<unknown>;
  isComplete: boolean;
  isOurs?: IsOurs;
}

/** Reads the entries of a list or a table, and takes out those to do without. */
function readEntries(
  holder: Holder,
  keys: Iterable<string | number>,
  { item, isComplete, isOurs }: Entries,
  takeOut: (key: string | number) => void,
): Finding {
  const ways: (string | string[])[] = [];
  const misfits: (string | number)[] = [];
  let firstOfOurs: string | undefined;
  let isAnyRead = false;
  for (const key of keys) {
    // The keys of a table are content, and so stay out of the way.
    const finding = readAt(holder, key, item, typeof key === 'string' ? '.*' : undefined);
    if (!isMisfit(finding)) {
      isAnyRead = true;
      if (finding) ways.push(finding.ways);
      continue;
    }
    misfits.push(key);
    const entry = holder[key];
    if (isOurs && !(isRecord(entry) && isOurs(entry))) continue;
    if (isComplete) return finding;
    firstOfOurs ??= finding;
    ways.push(finding);
  }
  // Where nothing can be read there is no telling that there is nothing.
  if (!isAnyRead && firstOfOurs !== undefined) return firstOfOurs;
  // From the end, so that the indices before it still hold.
  misfits.reverse().forEach(takeOut);
  return ways.length > 0 ? { ways: ways.flat(), hasGap: firstOfOurs !== undefined } : undefined;
}

const listOf = <Item>(entries: Entries): Shape<Item[]> => ({
  made: {
    of: 'list',
    item: entries.item,
    isOpen: !entries.isComplete || entries.isOurs !== undefined,
  },
  read: (value) =>
    Array.isArray(value)
      ? readEntries(value as unknown as Holder, value.keys(), entries, (index) =>
          value.splice(Number(index), 1),
        )
      : '',
  // Some backends write an empty list so.
  convert: (value) => (value === null ? [] : undefined),
});

const tableOf = <Entry>(entries: Entries): Shape<Record<string, Entry>> => ({
  made: { of: 'table', item: entries.item },
  read: (value) =>
    isRecord(value)
      ? readEntries(value, Object.keys(value), entries, (key) => delete value[key])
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
export function series<Point extends { time: number }>(point: Shape<Point>): Shape<Point[]> {
  const points = list(point);
  return {
    ...points,
    read(value) {
      const finding = points.read(value);
      if (!isMisfit(finding)) {
        (value as Point[]).sort((one, other) => one.time - other.time);
      }
      return finding;
    },
  };
}

const join = (one: LeftOut, other: LeftOut): LeftOut => ({
  ways: [...one.ways, ...other.ways],
  hasGap: one.hasGap || other.hasGap,
});

export function record<Of extends Fields>(fields: Of): Shape<RecordOf<Of>> {
  const names = Object.keys(fields);
  return {
    made: { of: 'record', fields },
    read(value) {
      if (!isRecord(value)) return '';
      let leftOut: LeftOut | undefined;
      for (const name of names) {
        const finding = readAt(value, name, fields[name] as Shape<unknown>);
        if (isMisfit(finding)) return finding;
        if (finding) leftOut = leftOut ? join(leftOut, finding) : finding;
      }
      return leftOut;
    },
  };
}

/**
 * For a record whose list is also added up. Where an entry had to be left out, it says so: the others
 * can be shown, but their sum is not the whole.
 */
export const summed = <Type>({
  made,
  read,
}: Shape<Type>): Shape<Type & { isIncomplete?: true }> => ({
  made,
  read(value) {
    const finding = read(value);
    if (typeof finding === 'object' && finding.hasGap) Object(value).isIncomplete = true;
    return finding;
  },
});

/** Checks a whole answer, and hands on the ways to what it was read without. */
export function findMisfit(
  shape: Shape<unknown>,
  answer: unknown,
  onLeftOut?: (ways: string[]) => void,
): string | undefined {
  const finding = shape.read(answer);
  if (isMisfit(finding)) return finding;
  if (finding) onLeftOut?.(finding.ways);
  return undefined;
}
