// A schema library would add some 400 kB to the start, where the first answers are checked.
import { isRecord } from '@frontend/guards';

/** What an answer must be like for the app to rely on it. Whatever it doesn't name passes. */
export interface Shape<Type> {
  /** The way to the first value that doesn't fit, such as ".assets[0].asset"; "" for this one. */
  findMisfit(value: unknown): string | undefined;
  /** Only carries the type. */
  readonly type?: [Type];
}

interface OptionalShape<Type> extends Shape<Type> {
  isOptional: true;
  isDispensable?: true;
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

const where = <Type>(fits: (value: unknown) => boolean): Shape<Type> => ({
  findMisfit: (value) => (fits(value) ? undefined : ''),
});

const DECIMAL = /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i;

/** No amount, price or count comes near it, so what does is damaged. */
const BEYOND_ANY_FIGURE = 1e30;

export const isFigure = (value: unknown): value is number =>
  typeof value === 'number' && Math.abs(value) < BEYOND_ANY_FIGURE;

const isDecimal = (value: unknown) =>
  typeof value === 'string' && DECIMAL.test(value) && isFigure(Number(value));

export const text = where<string>((value) => typeof value === 'string');
export const number = where<number>(isFigure);
/** How many decimals a figure has. The formatters throw at any other number. */
export const places = where<number>(
  (value) => Number.isInteger(value) && Number(value) >= 0 && Number(value) <= 20,
);
export const boolean = where<boolean>((value) => typeof value === 'boolean');
/** Text that can be computed with. */
export const decimal = where<string>(isDecimal);
/** As `decimal`, for what can't be less than nothing. */
export const amount = where<string>((value) => isDecimal(value) && Number(value) >= 0);
/** A figure that may come as a number or as decimal text. */
export const numeric = where<number | string>((value) => isFigure(value) || isDecimal(value));
/** As `numeric`, for what the customer is charged. */
export const charge = where<number | string>(
  (value) => (isFigure(value) || isDecimal(value)) && Number(value) >= 0,
);
/** As `decimal`, for what an amount is divided by. */
export const price = where<string>((value) => isDecimal(value) && Number(value) > 0);

/** Typed as the values known today; any other text passes, so a reader needs a default case. */
export const oneOf = <Known extends string>() => text as Shape<Known>;

export const exactly = <const Value>(wanted: Value) => where<Value>((value) => value === wanted);

/** Typed, and taken on trust: for what its reader checks, or no figure depends on. */
export const unchecked = <Type = unknown>() => where<Type>(() => true);

/** A field that may be missing. A null in its place is taken out, so that it reads the same. */
export const optional = <Type>(shape: Shape<Type>): OptionalShape<Type> => ({
  ...shape,
  isOptional: true,
});

/** As `optional`, for what is only shown: a value that doesn't fit is taken out like a null. */
export const ifItFits = <Type>(shape: Shape<Type>): OptionalShape<Type> => ({
  ...optional(shape),
  isDispensable: true,
});

export const either = <One, Other>(one: Shape<One>, other: Shape<Other>): Shape<One | Other> => ({
  findMisfit: (value) =>
    other.findMisfit(value) === undefined ? undefined : one.findMisfit(value),
});

export const nullable = <Type>(shape: Shape<Type>) => either(shape, exactly(null));

/** For a rule between the parts of a value, asked once each of them fits. */
export const refined = <Type>(
  shape: Shape<Type>,
  holds: (value: Type) => boolean,
): Shape<Type> => ({
  findMisfit: (value) => shape.findMisfit(value) ?? (holds(value as Type) ? undefined : ''),
});

export const list = <Item>(item: Shape<Item>): Shape<Item[]> => ({
  findMisfit(value) {
    if (!Array.isArray(value)) return '';
    for (const [index, entry] of value.entries()) {
      const misfit = item.findMisfit(entry);
      if (misfit !== undefined) return `[${index}]${misfit}`;
    }
    return undefined;
  },
});

/** As `list`, but what doesn't fit is taken out: for offers, where one must not cost the others. */
export const fittingList = <Item>(item: Shape<Item>): Shape<Item[]> => ({
  findMisfit(value) {
    if (!Array.isArray(value)) return '';
    value.splice(0, Infinity, ...value.filter((entry) => item.findMisfit(entry) === undefined));
    return undefined;
  },
});

/** As `fittingList`, but of a list in which nothing fits there is no telling that it is empty. */
export const offers = <Item>(item: Shape<Item>): Shape<Item[]> => ({
  findMisfit(value) {
    const misfit = list(item).findMisfit(value);
    if (misfit === undefined || !Array.isArray(value)) return misfit;
    fittingList(item).findMisfit(value);
    return value.length > 0 ? undefined : misfit;
  },
});

/**
 * As `list`, for one that also tells of products that the app doesn't know: what is used has to fit,
 * and whatever else doesn't is taken out.
 */
export const listUsing = <Item>(
  isUsed: (entry: Record<string, unknown>) => boolean,
  item: Shape<Item>,
): Shape<Item[]> => ({
  findMisfit(value) {
    if (!Array.isArray(value)) return '';
    const used = value.filter((entry) => isRecord(entry) && isUsed(entry));
    return list(item).findMisfit(used) ?? fittingList(item).findMisfit(value);
  },
});

/** Entries by keys of the answer's own choosing, which are content and so stay out of the way. */
export const table = <Entry>(entry: Shape<Entry>): Shape<Record<string, Entry>> => ({
  findMisfit(value) {
    if (!isRecord(value)) return '';
    for (const each of Object.values(value)) {
      const misfit = entry.findMisfit(each);
      if (misfit !== undefined) return `.*${misfit}`;
    }
    return undefined;
  },
});

export function record<Of extends Fields>(fields: Of): Shape<RecordOf<Of>> {
  const entries = Object.entries(fields);
  return {
    findMisfit(value) {
      if (!isRecord(value)) return '';
      for (const [name, field] of entries) {
        if ('isOptional' in field) {
          if (value[name] === null) delete value[name];
          if (value[name] === undefined) continue;
        }
        const misfit = field.findMisfit(value[name]);
        if (misfit === undefined) continue;
        if (!('isDispensable' in field)) return `.${name}${misfit}`;
        delete value[name];
      }
      return undefined;
    },
  };
}
