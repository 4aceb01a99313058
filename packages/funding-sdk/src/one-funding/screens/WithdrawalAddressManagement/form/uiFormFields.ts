import type { FundingSDKIcon } from '../../../../core/constants';
import type { FundingMethodField, FundingSDKMethod } from '../../../../core/types';
import {
  type FieldValidationIssue,
  prettifyCryptoAddress,
  v1Helpers,
} from '../../../../core/utils';
import { type FieldGroup, getFieldGroupByFieldName } from './fieldSequence';

type BackendValidationInfo = FundingMethodField['validate'];

/** One input of a form that the backend describes. */
export interface UiFormField {
  fieldName: string;
  fieldType?: 'cryptoAddress' | 'phone';
  defaultValue?: string;
  backendValidationInfo?: BackendValidationInfo;
  fieldGroup?: FieldGroup;
  sdkIcon?: FundingSDKIcon;
  isOptional?: boolean;
  isDisabled?: boolean;
  isReadOnly?: boolean;
  /** Shown, but never sent. */
  isUiOnly?: boolean;
  /** What else changes with it. */
  onEdit?: (value: string) => void;
}

export type FieldValues = Record<string, string | undefined>;

const NAME_FIELD: FundingMethodField = {
  name: 'name',
  required: true,
  validate: { type: 'string', max_length: 64 },
};

function getFieldType({ name }: FundingMethodField, isFiat: boolean): UiFormField['fieldType'] {
  if (name === 'address' && !isFiat) return 'cryptoAddress';
  return name === 'phone' ? 'phone' : undefined;
}

/** The method's own fields, then the name under which they are saved. */
export function getUiFormFields(
  sdkMethod: FundingSDKMethod | undefined,
  defaults: FieldValues = {},
): UiFormField[] {
  if (!sdkMethod) return [];
  const { method, assetInfo } = sdkMethod.models;
  return [...(v1Helpers.getMethodFields(method) ?? []), NAME_FIELD].map((field) => ({
    fieldName: field.name,
    fieldType: getFieldType(field, assetInfo.isFiat),
    defaultValue: defaults[field.name] ?? field.default_value,
    backendValidationInfo: field.validate,
    fieldGroup: getFieldGroupByFieldName(field.name),
    isOptional: !field.required,
  }));
}

export const getKeyboardTypeFromBackendValidationInfo = (info: BackendValidationInfo) =>
  info?.type === 'digits' || (info?.type === 'string-regex' && info.regex === '^[0-9]+$')
    ? 'decimal'
    : 'text';

export const getOptionLabel = ({ backendValidationInfo }: UiFormField, value: string) =>
  backendValidationInfo?.options?.find((option) => option.value === value)?.label;

export function getFieldPreviewValue(
  field: UiFormField,
  getLabel?: typeof getOptionLabel,
): string | undefined {
  const { isUiOnly, defaultValue, backendValidationInfo } = field;
  if (isUiOnly) return undefined;
  if (!defaultValue || backendValidationInfo?.type !== 'select') return defaultValue;
  return getLabel?.(field, defaultValue) || defaultValue;
}

const BANK_CODES = ['iban', 'bic', 'swift'];

/** People copy numbers with the blanks and dashes in which they were printed. */
function tidy({ fieldName, fieldType, backendValidationInfo }: UiFormField, typed: string): string {
  const text = typed.trim();
  if (fieldType === 'cryptoAddress') return prettifyCryptoAddress(text) ?? '';
  if (BANK_CODES.includes(fieldName)) return text.replace(/\s/g, '').toUpperCase();
  return backendValidationInfo?.type === 'digits' ? text.replace(/(?<=\d)[\s-]+/g, '') : text;
}

/** What is sent of a form. A field that nobody has touched has its default. */
export const getValuesToSend = (fields: readonly UiFormField[], typed: FieldValues): FieldValues =>
  Object.fromEntries(
    fields
      .filter(({ isUiOnly }) => !isUiOnly)
      .map((field) => [
        field.fieldName,
        tidy(field, typed[field.fieldName] ?? field.defaultValue ?? ''),
      ])
      .filter(([, value]) => value),
  );

/** A pattern that was written for another language holds nobody back: the backend checks as well. */
function fits(value: string, pattern: string): boolean {
  try {
    return new RegExp(pattern).test(value);
  } catch {
    return true;
  }
}

export function findFieldIssue(field: UiFormField, value = ''): FieldValidationIssue | undefined {
  const { type, regex, min_length = 0, max_length = Infinity } = field.backendValidationInfo ?? {};
  if (!value)
    return field.isOptional || field.isUiOnly ? undefined : { code: 'too_small', minimum: 1 };
  if (type === 'digits' && !/^\d+$/.test(value)) return { code: 'custom' };
  // What the field couldn't read as a whole number stays as it was typed.
  if (field.fieldType === 'phone' && !/^\+\d+$/.test(value)) return { code: 'custom' };
  if (value.length < min_length) return { code: 'too_small', minimum: min_length };
  if (value.length > max_length) return { code: 'too_big', maximum: max_length };
  return regex && !fits(value, regex) ? { code: 'invalid_format', format: 'regex' } : undefined;
}
