/*
 * Finds the translation keys for the labels and errors of funding input fields. The method and
 * field are first gathered into one set of variables, which serves both to build keys and to fill
 * the texts. Keys are tried from the most specific scope to the most general, by asking whether a
 * translation exists. An error message is chosen from the validation issue and nearly always
 * carries the field's label, so the label is worked out first.
 */
import { createNumberFormatter } from '@frontend/formatting-core/core';
import type { TextValues } from '@frontend/monorepo-intl-legacy';
import type { FundingMode } from '../constants/fundingMode';
import { ASSETS } from '../constants/general';
import type { FundingMethodField, FundingSDKMethod, TranslateExists, TranslateFn } from '../types';
import { snakeCase, toTextValues } from './values';

const PREFIX = 'OneFunding.FundingInputForm.AnyField';

/** `fieldType` is the type of the field's validation. */
export function getUIMappedFieldName(
  sdkMethod: FundingSDKMethod | undefined,
  fieldName: string,
  fieldType?: string,
): string {
  // The texts call this field a memo for XLM, whatever name the record gives it.
  if (fieldName === 'tag' && sdkMethod?.asset === ASSETS.XLM) return 'memo';
  // The validation type tells a field that takes either form of account number from a plain IBAN,
  // since both have the name 'iban'.
  return fieldName === 'iban' && fieldType === 'bankaccount-or-IBAN'
    ? 'bankaccount_or_iban'
    : fieldName;
}

export const getFieldI18nVars = (
  sdkMethod: FundingSDKMethod | undefined,
  fieldName: string,
  fieldType?: string,
) => ({
  mode: sdkMethod?.mode,
  asset: sdkMethod?.asset ?? '',
  isFiat: sdkMethod?.models.assetInfo.isFiat,
  flowKey: sdkMethod?.flowKey,
  methodName: sdkMethod?.name ?? '',
  networkName: sdkMethod?.crypto?.networkName,
  uiFieldName: getUIMappedFieldName(sdkMethod, fieldName, fieldType),
});

type FieldVariables = {
  mode?: FundingMode;
  methodName: string;
  uiFieldName: string;
  isFiat?: boolean;
};

/** The most specific key that exists; the last, for any method in both directions, is not checked. */
export function getFundingInputFieldI18nKey(
  { mode = 'deposit', methodName, uiFieldName, isFiat }: FieldVariables,
  suffix: string,
  exists: TranslateExists,
): string {
  // An unset `isFiat` counts as crypto.
  const kind = isFiat ? 'fiat' : 'crypto';
  const method = snakeCase(methodName);
  const keyOf = (scope: string) => `${PREFIX}.${scope}.${snakeCase(uiFieldName)}.${suffix}`;
  // For a fiat deposit the order is: this method's deposits, any method's deposits, this method in
  // both directions. Direction therefore outranks method, and a text for all fiat deposits hides
  // one for the method in general.
  const specific = [`${kind}_${mode}.${method}`, `${kind}_${mode}.AnyMethod`, `${kind}.${method}`];
  return specific.map(keyOf).find((key) => exists(key)) ?? keyOf(`${kind}.AnyMethod`);
}

interface Translation {
  t: TranslateFn;
  exists: TranslateExists;
}

/** A field that has no text goes by its name. */
export function getFieldLabel(variables: FieldVariables, { t, exists }: Translation): string {
  const key = getFundingInputFieldI18nKey(variables, 'label', exists);
  // The key may be the unchecked last resort, so it is checked here before it is translated.
  return exists(key) ? t(key, toTextValues(variables)) : variables.uiFieldName;
}

export interface FieldValidationIssue {
  code?: string;
  minimum?: number | bigint;
  maximum?: number | bigint;
  /** The kind of a malformed text: zod 4 calls it `format`. */
  validation?: string;
  format?: string;
  params?: { customCode?: string };
}

/**
 * The text form suits numbers and bigints alike.
 */
const formatCount = (count: number | bigint | undefined) =>
  createNumberFormatter('system')(String(count));

export function getFieldErrorI18nKey(
  variables: FieldVariables,
  {
    fieldValidate,
    validationIssue: issue,
  }: { fieldValidate?: FundingMethodField['validate']; validationIssue: FieldValidationIssue },
  translation: Translation,
): { key: string; values?: TextValues } {
  // Resolved ahead of the branches because the shared messages name the field.
  const fieldLabel = getFieldLabel(variables, translation);
  const error = (name: string, values?: TextValues) => ({
    key: `${PREFIX}.${name}`,
    values: { fieldLabel, ...values },
  });
  const isDigits = fieldValidate?.type === 'digits';

  if (issue.code === 'too_small') {
    // A minimum of one means that the field was left empty, which reads better as required than as
    // a length. `Number` lets a bigint 1n match as well.
    if (Number(issue.minimum) === 1) return error('CommonError.FieldIsRequired');
    return error(
      isDigits ? 'CommonError.FieldMustBeAtLeastXDigits' : 'CommonError.FieldMustBeAtLeastXChars',
      { minimum: formatCount(issue.minimum) },
    );
  }
  if (issue.code === 'too_big') {
    return error(
      isDigits ? 'CommonError.FieldMustNotExceedDigits' : 'CommonError.FieldMustNotExceed',
      { maximum: formatCount(issue.maximum) },
    );
  }
  const isMalformed = issue.code === 'invalid_string' || issue.code === 'invalid_format';
  // The message about a pattern is used only if the field itself has one; other malformed texts go
  // on to the field's own error.
  if (isMalformed && (issue.validation ?? issue.format) === 'regex' && fieldValidate?.regex)
    return error('CommonError.FieldMustMatch');

  const custom =
    issue.code === 'custom' &&
    issue.params?.customCode &&
    error(`CustomError.${issue.params.customCode}`);
  // A custom code without a text must not show its raw key, so it falls through to the field's own
  // error.
  if (custom && translation.exists(custom.key)) return custom;

  // The field's own error is returned without values, unlike the shared messages.
  const ownKey = getFundingInputFieldI18nKey(variables, 'error', translation.exists);
  return translation.exists(ownKey) ? { key: ownKey } : error('CommonError.FieldIsInvalid');
}
