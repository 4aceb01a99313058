// This file imports nothing: every table of flags is read as the app starts.

declare global {
  /** Every flag of the app with the type of its value. Each table adds its own. */
  interface DeclaredFlags {}
}

export interface FlagTypes {
  boolean: boolean;
  string: string;
  number: number;
  /** Lists and records. */
  object: object;
}

export type FlagType = keyof FlagTypes;

interface FlagRow<Value> {
  defaultValue: Value;
  /** The name that the flag service knows the flag by, if it is another. */
  alias?: string;
  /** Its value under `npm start`, which shows what is built whether it is released or not. */
  demo?: Value;
}

export type FeatureFlagConfig = {
  [Type in FlagType]: { type: Type } & FlagRow<FlagTypes[Type]>;
}[FlagType];

export type FeatureFlagConfigs = Record<string, FeatureFlagConfig>;

type Plain = boolean | string | number;

type Declaration = Plain | { [Type in FlagType]: FlagRow<FlagTypes[Type]> }[FlagType];

type Widened<Value> = Value extends boolean
  ? boolean
  : Value extends string
    ? string
    : Value extends number
      ? number
      : Value;

type ValueOf<Row> = Widened<Row extends { defaultValue: infer Value } ? Value : Row>;

/** What a table adds to `DeclaredFlags`. */
export type FlagsOf<Table> = { [Key in keyof Table]: ValueOf<Table[Key]> };

export type FlagKey<Value = unknown> = {
  [Key in keyof DeclaredFlags]: DeclaredFlags[Key] extends Value ? Key : never;
}[keyof DeclaredFlags];

/** A flag is its default, or a row where it has more to say or its value is a list or a record. */
export function defineFlags<Table extends Record<string, Declaration>>(
  table: Table,
): { [Key in keyof Table]: { type: FlagType } & FlagRow<ValueOf<Table[Key]>> } {
  const configs = Object.entries(table).map(([key, declaration]) => {
    const row = typeof declaration === 'object' ? declaration : { defaultValue: declaration };
    return [key, { type: typeof row.defaultValue, ...row }];
  });
  return Object.fromEntries(configs);
}
