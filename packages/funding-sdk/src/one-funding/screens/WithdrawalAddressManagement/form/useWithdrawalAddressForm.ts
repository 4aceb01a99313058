/*
 * Builds the address form's validation, labels and error messages on top of a zod form. On submit,
 * the schema tidies the values of all fields, then checks those in `fieldsToCheck`; only when none
 * has an issue do the tidied values reach `onSubmit`. If the backend then refuses them, the caller
 * passes the error to `showRefusal`, which puts a message at the field concerned.
 */
import { useZodForm } from '@frontend/forms';
import { z } from 'zod';
import type { FundingSDKAddress, FundingSDKMethod } from '../../../../core/types';
import {
  type FieldValidationIssue,
  getFieldErrorI18nKey,
  getFieldI18nVars,
  getFieldLabel,
  getFirstZwebError,
  sanitizeAddressName,
  v1Helpers,
} from '../../../../core/utils';
import { useFundingSDKTranslation, useIsFocused } from '../../../context';
import { useFundingSDKAddressesOfMethod } from '../../../data/selection/selectionState';
import { useTranslation } from '../texts';
import {
  type FieldValues,
  findFieldIssue,
  getValuesToSend,
  type UiFormField,
} from './uiFormFields';

export type AddressFormValues = FieldValues & { name: string };

/**
 * `name` comes last, so the address's own name wins over a detail field called "name".
 */
export const getSavedValues = (sdkAddress: FundingSDKAddress): AddressFormValues => ({
  ...v1Helpers.getAddressInfoFields(sdkAddress.models.address),
  name: sdkAddress.name ?? '',
});

/**
 * Merging both sides makes the loop visit the fields of either. A saved tag "1" that is missing
 * from `values` therefore counts as a difference, and so does a new field that the saved address
 * lacks.
 */
export const hasSameDetails = (sdkAddress: FundingSDKAddress, values: FieldValues) =>
  Object.entries({ ...getSavedValues(sdkAddress), ...values }).every(
    ([field]) => field === 'name' || getSavedValues(sdkAddress)[field] === values[field],
  );

interface AddressFormOptions {
  sdkMethod: FundingSDKMethod | undefined;
  fields: readonly UiFormField[];
  /** Those on screen, where they are not all. */
  fieldsToCheck?: readonly UiFormField[];
  /** The saved address that the form changes. */
  edited?: FundingSDKAddress;
  onSubmit: (values: AddressFormValues) => unknown;
}

export function useWithdrawalAddressForm({
  sdkMethod,
  fields,
  fieldsToCheck = fields,
  edited,
  onSubmit,
}: AddressFormOptions) {
  const { t } = useTranslation();
  const sdkTexts = useFundingSDKTranslation();
  const saved = useFundingSDKAddressesOfMethod(useIsFocused());
  // Without a method, the texts are those for fiat.
  const kind = sdkMethod?.crypto ? 'crypto' : 'fiat';

  const getVariables = ({ fieldName, backendValidationInfo }: UiFormField) =>
    getFieldI18nVars(sdkMethod, fieldName, backendValidationInfo?.type);

  const getLabel = (field: UiFormField) =>
    field.fieldName === 'name'
      ? t(`OneFunding.Addresses.Name_${kind}`)
      : getFieldLabel(getVariables(field), sdkTexts);

  function describe(field: UiFormField, validationIssue: FieldValidationIssue): string {
    const network = sdkMethod?.crypto?.networkName;
    // An address that breaks the pattern most likely belongs to another chain, so the message
    // names the expected network. Other issues, such as an empty field, get the general text.
    if (field.fieldType === 'cryptoAddress' && network && validationIssue.format === 'regex')
      return t('OneFunding.Addresses.WrongNetwork', { network });
    const problem = { fieldValidate: field.backendValidationInfo, validationIssue };
    const { key, values } = getFieldErrorI18nKey(getVariables(field), problem, sdkTexts);
    return sdkTexts.t(key, { ...values, fieldLabel: getLabel(field) });
  }

  // The very same address may be sent again: the answer to the first try can have been lost.
  const isNameTaken = (values: FieldValues) =>
    saved?.some(
      (each) =>
        each.uid !== edited?.uid &&
        each.name?.toLowerCase() === sanitizeAddressName(values.name ?? '').toLowerCase() &&
        !hasSameDetails(each, values),
    );

  // The name is compared with the saved ones only once its own format holds, so a field gets one
  // message at most.
  function findError(field: UiFormField, values: FieldValues): string | undefined {
    const issue = findFieldIssue(field, values[field.fieldName]);
    if (issue) return describe(field, issue);
    return field.fieldName === 'name' && isNameTaken(values)
      ? t('OneFunding.Addresses.NameTaken')
      : undefined;
  }

  // The form starts empty, as defaults are filled in by `getValuesToSend`.
  const form = useZodForm({
    defaultValues: {},
    schema: z.record(z.string(), z.string().optional()).transform((typed, context) => {
      // Checks run on the tidied values, so "123-456 780" passes as nine digits. Values that come
      // out empty are dropped, which `findFieldIssue` reads as '' and reports if the field is
      // required.
      const values = getValuesToSend(fields, typed);
      // With only some fields on screen, the others aren't checked yet, but their values are still
      // passed on.
      for (const field of fieldsToCheck) {
        const message = findError(field, values);
        if (message) context.addIssue({ code: 'custom', message, path: [field.fieldName] });
      }
      // The name can be missing while its field isn't among those checked; '' keeps the promised
      // type.
      return { ...values, name: values.name ?? '' };
    }),
    onSubmit,
  });

  /** Marks a field that the backend finds wrong; false where the form has none of that name. */
  function markInvalid(fieldName: string | undefined): boolean {
    const field = fields.find((each) => each.fieldName === fieldName);
    if (!field) return false;
    // Whatever else may be wrong with a name has been checked before.
    const message =
      field.fieldName === 'name'
        ? t('OneFunding.Addresses.NameTaken')
        : describe(field, { code: 'custom' });
    form.setError(field.fieldName, { message });
    return true;
  }

  /** In the customer's language, which the backend's own message isn't. */
  const showRefusal = (error: unknown) => markInvalid(getFirstZwebError(error)?.field ?? undefined);

  return { ...form, getLabel, markInvalid, showRefusal };
}

export type WithdrawalAddressForm = ReturnType<typeof useWithdrawalAddressForm>;
