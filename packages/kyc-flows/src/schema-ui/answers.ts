/*
 * Reads, changes, cleans and checks the answers of a step, all guided by its data schema. Paths
 * with dots address nested answers, and writing copies instead of mutating. `cleanAnswers` and
 * `validateAnswers` both walk the asked properties and recurse into objects and lists, but neither
 * calls the other: validation judges the text exactly as it is handed in, blanks included. Errors
 * carry the full path of the answer and the name of the first rule broken there.
 */
import { readPhoneNumber } from '@frontend/formatting-core/phone';
import { isRecord } from '@frontend/guards';
import {
  type Answers,
  type DataProperty,
  type DataSchema,
  getAskedProperties,
  getChoices,
  isDocumentType,
} from './dataSchema';

export interface AnswerError {
  /** A dotted path: "client_identifier.national_id", "relatives.0.first_name". */
  field: string;
  /** The rule that the answer breaks, by its name in the data schema. */
  error: string;
}

export const joinPath = (parent: string, name: string | number) =>
  parent ? `${parent}.${name}` : String(name);

/**
 * Only own keys are followed, so a path through an inherited name gives undefined. List entries
 * are reached by their index as text.
 */
export const getAnswer = (answers: unknown, path: string): unknown =>
  path
    .split('.')
    .reduce<unknown>(
      (value, key) =>
        typeof value === 'object' && value !== null && Object.hasOwn(value, key)
          ? (value as Answers)[key]
          : undefined,
      answers,
    );

/**
 * Copies only the objects and lists along the path and shares the rest. For 'people.0.name' it
 * descends to the name, then rebuilds entry 0, the list and the root in turn.
 */
function setAt(target: unknown, [key, ...rest]: string[], value: unknown): unknown {
  if (key === undefined) return value;
  const changed = setAt(getAnswer(target, key), rest, value);
  // An index beyond the end matches no entry, so a list cannot grow this way.
  if (Array.isArray(target)) return target.map((old, at) => (at === Number(key) ? changed : old));
  // A missing or non-object target becomes a new object. As a computed key, even '__proto__' is
  // defined as an own property and leaves the prototype alone.
  return { ...(isRecord(target) && target), [key]: changed };
}

export const setAnswer = (answers: Answers, path: string, value: unknown) =>
  setAt(answers, path.split('.'), value) as Answers;

/**
 * False and 0 are real answers and do not count as blank.
 */
const isBlank = (value: unknown) =>
  value == null || value === '' || (Array.isArray(value) && value.length === 0);

export function getDefaultAnswers({ properties = {} }: DataSchema = {}): Answers {
  // An object without a default of its own still yields an object, perhaps an empty one, built
  // from the defaults of its parts.
  const entries = Object.entries(properties).map(([name, property]) => [
    name,
    property.default ?? (property.type === 'object' ? getDefaultAnswers(property) : undefined),
  ]);
  return Object.fromEntries(entries.filter(([, value]) => value !== undefined));
}

const withoutMarks = (text: string) => text.replace(/[\s./-]/g, '');

/**
 * Post codes, tax and document numbers are copied with the blanks, dots and dashes in which they
 * are printed, and typed in small letters. Whichever form the country's pattern takes is meant.
 */
function fitPattern(text: string, pattern: string | undefined): string {
  if (!pattern) return text;
  const rule = new RegExp(pattern);
  // The order goes from the least to the most altered form, so text that fits already is kept. For
  // '^\d{8}[A-Z]$', '12.345.678-z' fits only as the fourth form, '12345678Z'.
  const forms = [text, text.toUpperCase(), withoutMarks(text), withoutMarks(text).toUpperCase()];
  return forms.find((form) => rule.test(form)) ?? text;
}

function cleanAnswer(property: DataProperty, value: unknown): unknown {
  if (typeof value === 'string') return fitPattern(value.trim(), property.pattern);
  if (Array.isArray(value)) {
    const entries = value.map((entry) => cleanAnswer(property.items ?? {}, entry));
    // Dropping blank entries moves later ones forward, so indexes may differ from those on the
    // form.
    return entries.filter((entry) => !isBlank(entry));
  }
  return isRecord(value) && property.properties ? cleanAnswers(property, value) : value;
}

/** What is sent: trimmed, and without blanks or the answers to questions no longer asked. */
export function cleanAnswers(schema: DataSchema | undefined, answers: Answers): Answers {
  const entries = Object.entries(getAskedProperties(schema?.properties, answers)).map(
    ([name, property]) => [name, cleanAnswer(property, answers[name])] as const,
  );
  // An optional object whose parts all came out blank is left out; a required one is sent even
  // when empty.
  const isUntouched = (name: string, value: unknown) =>
    isRecord(value) && Object.keys(value).length === 0 && !schema?.required?.includes(name);
  return Object.fromEntries(
    entries.filter(([name, value]) => !isBlank(value) && !isUntouched(name, value)),
  );
}

function isCalendarDate(text: string): boolean {
  const time = Date.parse(text);
  // The round trip catches days that do not exist: 1990-02-31 is either refused by the parser or
  // rolled into March, and then no longer equals the text. Both directions use UTC, so the local
  // time zone cannot shift the day.
  return !Number.isNaN(time) && new Date(time).toISOString().slice(0, 10) === text;
}

const FORMATS: Record<string, (text: string) => boolean> = {
  date: isCalendarDate,
  email: (text) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text),
  // The text must already be in the international form that the reader produces; a readable number
  // written otherwise fails.
  phone: (text) => readPhoneNumber(text)?.international === text,
  otp: (text) => /^\d+$/.test(text),
  country: (text) => /^[A-Z]{2}$/.test(text),
};

export const ANSWER_TYPES: Record<string, (value: unknown) => boolean> = {
  string: (value) => typeof value === 'string',
  number: Number.isFinite,
  integer: Number.isInteger,
  boolean: (value) => typeof value === 'boolean',
  object: isRecord,
  array: Array.isArray,
};

/** The first rule that a given answer breaks. */
function findBrokenRule(rules: DataProperty, value: unknown): string | undefined {
  // Comparing with false lets a missing or unlisted type pass, since the lookup then gives
  // undefined.
  if (ANSWER_TYPES[rules.type ?? '']?.(value) === false) return 'type';
  if (rules.const !== undefined && value !== rules.const) return 'const';
  // Choices are compared strictly, so '1' does not match 1. An empty list of choices refuses every
  // value.
  if (getChoices(rules)?.every((choice) => choice.const !== value)) return 'enum';
  if (typeof value === 'number') {
    // A missing bound is replaced by the value itself, which makes the comparison false. Bounds
    // are inclusive. The length and date rules below use the same device.
    if (value < (rules.minimum ?? value)) return 'minimum';
    if (value > (rules.maximum ?? value)) return 'maximum';
  }
  if (Array.isArray(value)) {
    if (value.length < (rules.minItems ?? 0)) return 'minItems';
    if (value.length > (rules.maxItems ?? value.length)) return 'maxItems';
  }
  if (typeof value !== 'string') return undefined;
  // The error is the name of the format, such as 'date', not the word 'format'.
  if (FORMATS[rules.format ?? '']?.(value) === false) return rules.format;
  if (value.length < (rules.minLength ?? 0)) return 'minLength';
  if (value.length > (rules.maxLength ?? value.length)) return 'maxLength';
  if (rules.pattern && !new RegExp(rules.pattern).test(value)) return 'pattern';
  // Dates are compared as text, which matches calendar order for the year-month-day form:
  // '2000-01-02' is greater than '2000-01-01'.
  if (value < (rules.minDate ?? value)) return 'minDate';
  if (value > (rules.maxDate ?? value)) return 'maxDate';
  return undefined;
}

function validateAnswer(property: DataProperty, value: unknown, field: string): AnswerError[] {
  // The parts are looked at only once the whole has passed its own rules, so a list that is too
  // short reports just 'minItems'.
  const error = findBrokenRule(property, value);
  if (error) return [{ field, error }];
  if (isRecord(value)) return validateAnswers(property, value, field);
  if (!Array.isArray(value) || !property.items) return [];
  // With custom entries allowed, only the type of an entry is checked; the listed choices are mere
  // suggestions.
  const items = property.allowCustom ? { type: property.items.type } : property.items;
  return value.flatMap((entry, at) => validateAnswer(items, entry, joinPath(field, at)));
}

/** Checks a step's answers against its data schema. Documents are sent by another road. */
export function validateAnswers(
  schema: DataSchema | undefined,
  answers: Answers,
  parentKey = '',
): AnswerError[] {
  const asked = getAskedProperties(schema?.properties, answers);
  return Object.entries(asked).flatMap(([name, property]) => {
    const field = joinPath(parentKey, name);
    if (isDocumentType(property)) return [];
    if (!isBlank(answers[name])) return validateAnswer(property, answers[name], field);
    if (!schema?.required?.includes(name)) return [];
    // A required object without an answer is checked as an empty one, so that the errors land on
    // its required parts, where inputs exist. If it has none, the object itself is reported.
    const parts = property.type === 'object' ? validateAnswers(property, {}, field) : [];
    return parts.length > 0 ? parts : [{ field, error: 'required' }];
  });
}
