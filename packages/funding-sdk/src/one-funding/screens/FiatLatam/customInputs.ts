/*
 * Defines the custom input fields for Brazil, Argentina, Mexico and Colombia: how each is checked,
 * tidied and turned into a form field. CHECKS is the source of the CustomInput names, on which the
 * schema, the field builder and the tidying rest. Typed text passes through tidyInput before
 * isValidInput checks it, while the schema only trims.
 */
import { useMemo } from 'react';
import { z } from 'zod';
import * as valid from '../../../core/utils/latamValidators';
import type { UiFormField } from '../WithdrawalAddressManagement/form/uiFormFields';

const anything = () => true;

/** What people and accounts go by in each country. A choice from a list needs no check. */
const CHECKS = {
  cpf: valid.isValidCpfOrCnpj,
  pix_key: valid.isValidPixKey,
  pix_key_type: anything,
  phone: valid.isValidPixKeyPhone,
  email: valid.isValidPixKeyEmail,
  random: valid.isValidPixKeyRandom,
  cuit: valid.isValidCuit,
  cbu: valid.isValidCbuCvuAlias,
  curp: valid.isValidCurpOrRfc,
  clabe: valid.isValidClabe,
  document_type: anything,
  // Passes the text alone, so the document type plays no part here; the Colombian identity screen
  // checks the two together.
  document_number: (text: string) => valid.isValidCopDocumentNumber(text),
  account_number: valid.isValidCopAccountNumber,
  account_type: anything,
  phone_number: valid.isValidCopPhoneNumber,
} satisfies Record<string, (text: string) => boolean>;

export type CustomInput = keyof typeof CHECKS;

/**
 * Uses own keys only, so a name like "constructor" does not pass as an input.
 */
const isCustomInput = (name: string): name is CustomInput => Object.hasOwn(CHECKS, name);

export function getValidationSchema(fieldNames: readonly CustomInput[] | undefined) {
  if (!fieldNames) return undefined;
  // Trimming comes before the check, so blanks around a valid value do no harm. Dots and dashes
  // inside it remain.
  const fields = fieldNames.map((name) => [name, z.string().trim().refine(CHECKS[name])] as const);
  return z.object(Object.fromEntries(fields));
}

export type FieldOverrides = Partial<
  Record<string, Partial<Pick<UiFormField, 'defaultValue' | 'isDisabled' | 'isReadOnly'>>>
>;

export const useUiFormFieldsForCustomInputs = (
  formValues: Record<string, unknown> | undefined,
  fieldNames: readonly string[],
  overrides: FieldOverrides | undefined,
): UiFormField[] =>
  useMemo(
    () =>
      fieldNames.filter(isCustomInput).map((fieldName) => {
        // An override without a default, or with an undefined one, falls back to the value already
        // in the form. Names that CHECKS doesn't know have been filtered out before this.
        const {
          defaultValue = formValues?.[fieldName],
          isDisabled = false,
          isReadOnly = false,
        } = overrides?.[fieldName] ?? {};
        // The || turns null and undefined into an empty string, where String() alone would show
        // "null" or "undefined" in the field.
        return { fieldName, defaultValue: String(defaultValue || ''), isDisabled, isReadOnly };
      }),
    [formValues, fieldNames, overrides],
  );

/**
 * Brazil's +55 takes ten or eleven more digits, Colombia's +57 exactly ten. Numbers with other
 * codes, and an empty one, are not held to a length.
 */
const NATIONAL_NUMBERS = [/^\+55\d{10,11}$/, /^\+57\d{10}$/];

/** A number of the country itself has a known length; of any other, the payment will tell. */
export const isWholePhoneNumber = (number = ''): boolean =>
  !/^\+5[57]/.test(number) || NATIONAL_NUMBERS.some((pattern) => pattern.test(number));

const withoutBlanks = (text: string) => text.replace(/[\s.-]/g, '');
const inCapitals = (text: string) => withoutBlanks(text).toUpperCase();
const withoutBrackets = (text: string) => text.replace(/[\s().-]/g, '');

/** People copy numbers with the dots, dashes and blanks in which they were printed. */
const TIDY: Partial<Record<CustomInput, (text: string) => string>> = {
  cpf: valid.removeNonDigitChars,
  cuit: valid.removeNonDigitChars,
  clabe: withoutBlanks,
  // Only text made of digits, blanks and dashes is a number to be stripped: "0170-0992" becomes
  // "01700992". An alias such as "casa.sol.rio" keeps its dots, which are part of it.
  cbu: (text) => (/^[\d\s-]+$/.test(text) ? withoutBlanks(text) : text),
  curp: inCapitals,
  phone: withoutBrackets,
  phone_number: withoutBrackets,
  random: (text) => text.toLowerCase(),
  // Some have a dash that belongs to them.
  document_number: (text) => text.replace(/[\s.]/g, ''),
  account_number: withoutBlanks,
};

/**
 * The fallback serves names without an entry in TIDY, such as email, which are just trimmed. An
 * empty result from a tidying function is kept, since ?? passes over null and undefined alone.
 */
export const tidyInput = (name: CustomInput, typed: string): string =>
  TIDY[name]?.(typed.trim()) ?? typed.trim();

export const isValidInput = (name: CustomInput, typed: string): boolean =>
  CHECKS[name](tidyInput(name, typed));
