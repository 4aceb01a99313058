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
  /** Only carries the type. */
  readonly type?: [Type];
}

export type Structure =
  | { of: 'record'; fields: Fields }
  | { of: 'list'; item: Shape<unknown>; isComplete: boolean; isOrdered?: boolean; isOpen: boolean }
  | { of: 'table'; item: Shape<unknown> }
  | { of: 'either'; options: Shape<unknown>[] }
  | { of: 'kind' };

interface OptionalShape<Type> extends Shape<Type> {
  isOptional: true;
  isConditional?: true;
  isBlankNothing?: true;
}

export type TypeOf<Of extends Shape<unknown>> = NonNullable<Of['type']>[0];

type Fields = Record<string, Shape<unknown>>;

type Flat<Type> = { [Name in keyof Type]: Type[Name] };

type RecordOf<Of extends Fields> = Flat<
  {
    [Name in keyof Of as Of[Name] extends { isOptional: true } ? never : Name]: TypeOf<Of[Name]>;
  } & {
    [Name in keyof Of as Of[Name] extends { isOptional: true } ? Name : never]?: TypeOf<Of[Name]>;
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
 * A field that the backend may leave out, or empty, whenever it likes. What doesn't fit is taken out,
 * so that a reader meets a sound value or none; or always one, if what to take for it is named here.
 */
export function optional<Type>(shape: Shape<Type>): OptionalShape<Type>;
export function optional<Type>(shape: Shape<Type>, otherwise: Type): Shape<Type>;
export function optional<Type>(shape: Shape<Type>, ...otherwise: Type[]) {
  return { ...shape, isOptional: true, ...(otherwise.length > 0 && { otherwise: otherwise[0] }) };
}

/**
 * A field whose absence says something: there is no fee, no second factor, no end. It is missing only
 * then, and what can't be read is no absence: the answer is refused.
 */
export function conditional<Type>(shape: Shape<Type>): OptionalShape<Type>;
export function conditional<Type>(shape: Shape<Type>, otherwise: Type): Shape<Type>;
export function conditional<Type>(shape: Shape<Type>, ...otherwise: Type[]): OptionalShape<Type> {
  return {
    ...shape,
    isOptional: true,
    isConditional: true,
    ...(otherwise.length > 0 && { otherwise: otherwise[0] }),
  };
}

/** As `conditional`, where an empty text is the backend's other way to say that there is none. */
export const conditionalOrBlank = <Type>(shape: Shape<Type>): OptionalShape<Type> => ({
  ...conditional(shape),
  isBlankNothing: true,
});

/** The ways to what the present check has taken out. */
const leftOut: string[] = [];

/** What the last `findMisfitIn` has read: its value, or that in the app's own form. */
let read: unknown;

function findMisfitIn(shape: Shape<unknown>, value: unknown, key: string | number) {
  const way = typeof key === 'number' ? `[${key}]` : `.${key}`;
  const before = leftOut.length;
  const misfit = shape.findMisfit(value);
  read = value;
  if (misfit === undefined) {
    for (let at = before; at < leftOut.length; at += 1) leftOut[at] = way + leftOut[at];
    return undefined;
  }
  leftOut.length = before;
  read = shape.convert?.(value);
  return read !== undefined && shape.findMisfit(read) === undefined ? undefined : way + misfit;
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

const listOf = <Item>(item: Shape<Item>, isComplete: boolean, isOurs?: IsOurs): Shape<Item[]> => ({
  made: { of: 'list', item, isComplete, isOpen: !isComplete || isOurs !== undefined },
  findMisfit(value) {
    if (!Array.isArray(value)) return '';
    let size = 0;
    let firstMisfit: string | undefined;
    for (let index = 0; index < value.length; index += 1) {
      const entry = value[index];
      const misfit = findMisfitIn(item, entry, index);
      if (misfit === undefined) {
        if (size < index || read !== entry) value[size] = read;
        size += 1;
      } else if (!isOurs || (isRecord(entry) && isOurs(entry))) {
        if (isComplete) return misfit;
        firstMisfit ??= misfit;
        leftOut.push(misfit);
      }
    }
    // Where nothing can be read there is no telling that there is nothing.
    if (size === 0 && firstMisfit !== undefined) return firstMisfit;
    if (size < value.length) value.length = size;
    return undefined;
  },
});

/**
 * An entry that doesn't fit is left out alone. `isOurs` is for a list that also tells of things that
 * the app doesn't know: where only such are left, the list is empty.
 */
export const list = <Item>(item: Shape<Item>, isOurs?: IsOurs) => listOf(item, false, isOurs);

/**
 * For a list that is wrong without one of its entries: the sides of a quote, what a total is the sum
 * of, a series that goes with another. Of those that are ours, each has to fit.
 */
export const completeList = <Item>(item: Shape<Item>, isOurs?: IsOurs) =>
  listOf(item, true, isOurs);

/** Says that the backend promises the order of a list, and so its readers may rely on it. */
export const ordered = <Item>(entries: Shape<Item[]>): Shape<Item[]> =>
  entries.made?.of === 'list'
    ? { ...entries, made: { ...entries.made, isOrdered: true } }
    : entries;

const tableOf = <Entry>(item: Shape<Entry>, isComplete: boolean): Shape<Record<string, Entry>> => ({
  made: { of: 'table', item },
  findMisfit(value) {
    if (!isRecord(value)) return '';
    let firstMisfit: string | undefined;
    const keys = Object.keys(value);
    const misfits = keys.filter((key) => {
      if ('isOptional' in item && isNothing(value[key], item)) {
        leaveOut(value, key, item);
        return false;
      }
      // The keys are content, and so stay out of the way.
      const misfit = findMisfitIn(item, value[key], '*');
      if (misfit === undefined && read !== value[key]) value[key] = read;
      firstMisfit ??= misfit;
      return misfit !== undefined;
    });
    if (firstMisfit === undefined) return undefined;
    if (isComplete || misfits.length === keys.length) return firstMisfit;
    for (const key of misfits) delete value[key];
    leftOut.push(firstMisfit);
    return undefined;
  },
});

/** Entries by keys of the answer's own choosing. One that doesn't fit is left out alone. */
export const table = <Entry>(entry: Shape<Entry>) => tableOf(entry, false);

/** As `completeList`. */
export const completeTable = <Entry>(entry: Shape<Entry>) => tableOf(entry, true);

/** An empty text is another way to say that there is none, unless that would say something. */
const isNothing = (given: unknown, field: object) =>
  given === undefined ||
  given === null ||
  (given === '' && (!('isConditional' in field) || 'isBlankNothing' in field));

function leaveOut(value: Record<string, unknown>, name: string, field: Shape<unknown>): void {
  if ('otherwise' in field) value[name] = field.otherwise;
  else if (name in value) delete value[name];
}

export function record<Of extends Fields>(fields: Of): Shape<RecordOf<Of>> {
  const entries = Object.entries(fields);
  return {
    made: { of: 'record', fields },
    findMisfit(value) {
      if (!isRecord(value)) return '';
      for (const [name, field] of entries) {
        const given = value[name];
        if ('isOptional' in field && isNothing(given, field)) {
          leaveOut(value, name, field);
          continue;
        }
        const misfit = findMisfitIn(field, given, name);
        if (misfit === undefined) {
          if (read !== given) value[name] = read;
        } else if ('isOptional' in field && !('isConditional' in field)) {
          leaveOut(value, name, field);
          leftOut.push(misfit);
        } else {
          return misfit;
        }
      }
      return undefined;
    },
  };
}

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
