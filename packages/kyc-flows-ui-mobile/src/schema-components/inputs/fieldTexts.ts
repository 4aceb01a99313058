/*
 * Works out the words that a field shows: label, title, placeholder, error and the options of a
 * choice. A text from the schema may be a translation key or plain wording, so it is matched
 * against the form's keys with several endings and used as it stands if none fits. Labels and
 * options without a text of their own fall back on the field's name or the option's value.
 */
import {
  type Choice,
  type DataProperty,
  getChoices,
  type SchemaFieldProps,
} from '@frontend/kyc-flows';
import { useCountriesIndex } from '@frontend/monorepo-intl-legacy';
import type { ChoiceOption } from '../../navigation';
import { t } from '../../texts';
import { formatIsoDate } from '../texts/interpolated';
import { findFormKey, findLabelKey, getOwnName, spellOut, translateText } from '../texts/textKeys';
import { translationDelegator } from '../texts/translationDelegator';

type Labelled = Pick<SchemaFieldProps, 'field' | 'label' | 'name' | 'ui:label'>;

const toKey = (text: string, endings: readonly string[]) => findFormKey(text, endings) ?? text;

/** A key or a plain text; empty where the layout asks for none, nothing where nobody gave one. */
export function getLabelKey(props: Labelled): string | undefined {
  // `??` lets an empty label end the search, where `||` would move on to the next source. The name
  // is looked up only when all three are missing.
  const given = props.label ?? props['ui:label'] ?? props.field.title;
  if (given === undefined) return findLabelKey(props.name);
  return given && toKey(given, ['.label', '', '.title']);
}

export const getTitleKey = (title: string | undefined) =>
  title && toKey(title, ['.title', '', '.label']);

/** Never empty, since a screen reader needs a name even where none is shown. */
export const getFieldName = (props: Labelled & { context?: object }): string =>
  translateText(
    getLabelKey(props) || (findLabelKey(props.name) ?? spellOut(getOwnName(props.name))),
    props.context,
  ).replace(/<\/?\w+[^>]*>/g, '');

export const getPlaceholder = (text: string | undefined) =>
  text && translateText(toKey(text, ['']));

export function getErrorText({
  name,
  field,
  error,
}: Pick<SchemaFieldProps, 'error' | 'field' | 'name'>) {
  if (!error) return undefined;
  const { getFieldErrorMessageExist, getFormError, getLanguage } = translationDelegator;
  // The error is named after the broken rule, so it also finds the rule's value: `minLength` on a
  // field with `minLength: 8` gives the limit 8. Errors ending in `Date` have their limit written
  // as a date in the current language.
  const rule = field[error as keyof DataProperty];
  const limit = error.endsWith('Date') ? formatIsoDate(String(rule), getLanguage()) : String(rule);
  // A message under the full name wins over one under the name that `getOwnName` gives.
  const key = getFieldErrorMessageExist(name, error) ? name : getOwnName(name);
  return getFormError(key, error, { limit });
}

/**
 * Used for a boolean field that lists no choices. They carry no titles, so their labels come from
 * the value.
 */
const YES_OR_NO: Choice[] = [{ const: true }, { const: false }];

/**
 * A title decides the label if there is one. Otherwise the more specific key is tried first: for
 * the own name `plan` and the value `basic`, `plan.options.basic` comes before `basic`. If neither
 * is found, booleans have texts of their own and other values are spelled out.
 */
function getChoiceLabel(name: string, { const: value, title }: Choice): string {
  if (title) {
    const label = translateText(toKey(title, ['', '.label']));
    // A label that still has this prefix is a raw key, so only the part after it is kept and
    // spelled out.
    return label.replace(/^account:Occupations:(.*)/, (_, word) => spellOut(word));
  }
  const names = [`${getOwnName(name)}.options.${value}`, String(value)];
  const key = names.map((candidate) => findFormKey(candidate, ['.label', ''])).find(Boolean);
  if (key) return translateText(key);
  return typeof value === 'boolean' ? t(`kycFlows.Form.choice.${value}`) : spellOut(String(value));
}

/**
 * `id` is always a string, while `value` and `const` keep the original type, so `true` has the id
 * `'true'`.
 */
export const toOption = (value: Choice['const'], label = String(value)): ChoiceOption => ({
  id: String(value),
  label,
  value,
  const: value,
});

/** The choices of a field, or of each entry of a list. */
export function useChoiceOptions({
  name,
  field,
}: Pick<SchemaFieldProps, 'field' | 'name'>): ChoiceOption[] {
  const { countries } = useCountriesIndex();
  const property = field.items ?? field;
  const isCountry = property.format === 'country';
  const choices = getChoices(property) ?? (property.type === 'boolean' ? YES_OR_NO : undefined);
  // A country field without choices offers the whole country index, and other fields without
  // choices get an empty list.
  if (!choices)
    return isCountry ? Object.entries(countries).map(([code, label]) => toOption(code, label)) : [];
  // For country choices the index supplies the label, and a code it does not hold falls through to
  // the usual label rules.
  return choices.map((choice) => {
    const country =
      (isCountry || choice.title?.startsWith('country:')) && countries[String(choice.const)];
    return {
      ...toOption(choice.const, country || getChoiceLabel(name, choice)),
      description: choice.description && translateText(choice.description),
      badge: choice.badge && translateText(choice.badge),
    };
  });
}
