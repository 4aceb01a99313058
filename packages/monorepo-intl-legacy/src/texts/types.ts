import type { ReactElement, ReactNode } from 'react';
import type { TranslationVariables } from '../variables';

/** Flat: a key holds dots, and may be the beginning of another. */
export type English = Readonly<Record<string, string>>;

type PluralSuffix = '_one' | '_other';

type WithoutPlural<Key> = Key extends `${infer Base}${PluralSuffix}` ? Base : Key;

/** What a table answers to: `DAYS_one` and `DAYS_other` are asked for as `DAYS`. */
export type KeyOf<Table> = WithoutPlural<keyof Table> & string;

type Placeholders<Text> = Text extends `${string}{{${infer Inside}}}${infer Rest}`
  ? (Inside extends `${infer Name},${string}` ? Name : Inside) | Placeholders<Rest>
  : never;

/** The names of the values that each key needs; the product's names are always there. */
type NamesByKey<Table> = {
  [Key in keyof Table as WithoutPlural<Key>]:
    | Exclude<Placeholders<Table[Key]>, keyof TranslationVariables>
    | (Key extends `${string}${PluralSuffix}` ? 'count' : never);
};

/** `count` chooses the plural form, `context` the text `KEY_<context>` where there is one. */
export type TextValues = Readonly<Record<string, string | number | null | undefined>>;

type IsUnion<Key, All = Key> = Key extends unknown ? ([All] extends [Key] ? false : true) : never;

/** One key needs a value for each of its placeholders. Of several, it is unknown which is meant. */
type ValuesArgument<Key, Names> =
  true extends IsUnion<Key> ? [values?: TextValues] : NeededValues<Names & string>;

type NeededValues<Names extends string> = [Names] extends [never]
  ? [values?: TextValues]
  : [values: TextValues & Record<Names, TextValues[string]>];

// The defaults are worked out once for a table. Inside the signature it would be once a call.
type TranslateFrom<Table, Names = NamesByKey<Table>, Keys extends keyof Names = keyof Names> = <
  Key extends Keys,
>(
  key: Key,
  ...values: ValuesArgument<Key, Names[Key]>
) => string;

export interface TransProps<Key> {
  i18nKey: Key;
  values?: TextValues;
  /** Stand for the text's marked spans: `<0>…</0>` for a list, `<name>…</name>` for a record. */
  components?: readonly ReactElement[] | Readonly<Record<string, ReactElement>>;
}

export interface Texts<Table> {
  /** The table's own texts and those that it includes, without the common ones. */
  english: English;
  /** For code outside screens, at the moment when it shows the text. */
  t: TranslateFrom<Table>;
  /** Renders again, with another `t`, when the texts change. */
  useTranslation(): { t: TranslateFrom<Table>; language: string };
  /** A text with links or emphasis in it. */
  Trans(props: TransProps<KeyOf<Table>>): ReactNode;
  /** The one door for a key that comes from the backend: `hasText(key) ? t(key) : fallback`. */
  hasText(key: string): key is KeyOf<Table>;
}

/** The keys that a table's `t` takes: `TextKey<typeof tradeTexts>`. */
export type TextKey<T extends { english: English }> =
  T extends Texts<infer Table> ? KeyOf<Table> : never;

/** What a plain function asks of its caller: the `t` of any table that has these keys. */
export type Translate<Key extends string> = (key: Key, values?: TextValues) => string;
