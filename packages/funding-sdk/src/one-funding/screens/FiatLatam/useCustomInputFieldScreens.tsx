/*
 * Builds a screen around a small form for details that the customer types or chooses. Field
 * descriptions are made from the given names, get their looks and choices here, and are rendered
 * by a form whose schema tidies the values, validates them and words the errors in a single
 * transform. What passes is turned into selections and sent with NEXT, on top of the inputs
 * remembered so far. The hook for a single field only supplies a stable list of names and a title
 * to the general one.
 */
import { useZodForm } from '@frontend/forms';
import { useLatestDefinedValue } from '@frontend/hooks';
import { type ReactNode, useMemo } from 'react';
import { z } from 'zod';
import { FundingMode } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import type { FundingSDKStatePatch } from '../../../core/types';
import { getFieldErrorI18nKey, getFieldI18nVars, getFieldLabel } from '../../../core/utils';
import {
  useFundingSDKState,
  useFundingSDKTranslation,
  useFundingSelectedSDKMethod,
  useIsFocused,
  useOneFundingDepComponents,
} from '../../context';
import { Body, OtherWays, useOneFundingScreenCommonCallbacks, useOneFundingSend } from '../shared';
import { AddressFormBody } from '../WithdrawalAddressManagement/AddressFormBody';
import type { UiFormField } from '../WithdrawalAddressManagement/form/uiFormFields';
import { useRenderFundingInputFormFields } from '../WithdrawalAddressManagement/form/useRenderFundingInputFormFields';
import {
  type CustomInput,
  type FieldOverrides,
  getValidationSchema,
  tidyInput,
  useUiFormFieldsForCustomInputs,
} from './customInputs';
import { useTranslation } from './texts';

type Values = Partial<Record<CustomInput, string>>;
type Option = { value: string; label: string };

const DIGITS = { type: 'digits' };
/**
 * Looked up by field name and laid over the description of the field, so an entry here wins over
 * what the description says.
 */
const LOOKS: Partial<Record<string, Partial<UiFormField>>> = {
  clabe: { backendValidationInfo: DIGITS },
  account_number: { backendValidationInfo: DIGITS },
  phone: { fieldType: 'phone' },
  phone_number: { fieldType: 'phone' },
};

interface CustomInputScreen {
  fieldNames: readonly CustomInput[];
  fieldOverrides?: FieldOverrides;
  getScreenTitle: (labels: Partial<Record<string, string>>) => string;
  /** Of the fields that are a choice. */
  options?: Partial<Record<string, readonly Option[]>>;
  /** Names the field that the others make wrong. */
  findConflict?: (values: Values) => CustomInput | undefined;
  /** What the flow remembers, where that is not the fields themselves. */
  toSelections?: (values: Values) => FundingSDKStatePatch;
  topContent?: ReactNode;
  note?: string;
}

/**
 * Without toSelections the values are remembered as they are, under inputFormValues. A caller
 * whose toSelections returns no inputFormValues leaves the remembered ones as they were, since
 * spreading undefined adds nothing.
 */
export function useCustomMultipleInputFieldScreenBase({
  fieldNames,
  fieldOverrides,
  getScreenTitle,
  options,
  findConflict,
  toSelections = (inputFormValues) => ({ inputFormValues }),
  topContent,
  note,
}: CustomInputScreen): OneFundingScreenProps {
  const { t } = useTranslation();
  const sdkTexts = useFundingSDKTranslation();
  const { Text } = useOneFundingDepComponents();
  const callbacks = useOneFundingScreenCommonCallbacks();
  const send = useOneFundingSend();
  const isFocused = useIsFocused();
  const sdkMethod = useLatestDefinedValue(useFundingSelectedSDKMethod(isFocused));
  const [formValues] = useFundingSDKState('inputFormValues', isFocused);
  // Later spreads win: a field that has options becomes a select even where LOOKS marks it as
  // digits, because backendValidationInfo is replaced as a whole and not merged.
  const fields = useUiFormFieldsForCustomInputs(formValues, fieldNames, fieldOverrides).map(
    (field): UiFormField => ({
      ...field,
      ...LOOKS[field.fieldName],
      ...(options?.[field.fieldName] && {
        backendValidationInfo: { type: 'select', options: [...(options[field.fieldName] ?? [])] },
      }),
    }),
  );

  const variablesOf = (fieldName: string) => getFieldI18nVars(sdkMethod, fieldName);
  const getLabel = ({ fieldName }: Pick<UiFormField, 'fieldName'>) =>
    getFieldLabel(variablesOf(fieldName), sdkTexts);

  // Words the error by whether there is a value: '' is reported as too_small with a minimum of 1,
  // the wording for a missing field, while '12' is reported as custom, the wording for a wrong
  // one. The schema's own messages are not shown.
  function describe(fieldName: string, value: string | undefined): string {
    const validationIssue = value ? { code: 'custom' } : { code: 'too_small', minimum: 1 };
    const { key, values } = getFieldErrorI18nKey(
      variablesOf(fieldName),
      { validationIssue },
      sdkTexts,
    );
    return sdkTexts.t(key, values);
  }

  // The form starts without values, and defaults are filled in by the transform. A field that was
  // never touched is undefined and takes its defaultValue; one that holds '' stays empty, because
  // ?? replaces only null and undefined.
  const form = useZodForm({
    defaultValues: {},
    schema: z.record(z.string(), z.string().optional()).transform((typed, context): Values => {
      const values: Values = Object.fromEntries(
        fields.map(({ fieldName, defaultValue = '' }) => [
          fieldName,
          tidyInput(fieldName as CustomInput, typed[fieldName] ?? defaultValue),
        ]),
      );
      // Checks the tidied values, which are also the ones submitted. Where there is no schema for
      // these fields, only emptiness is checked.
      const issues = getValidationSchema(fieldNames)?.safeParse(values).error?.issues ?? [];
      // A set, because an empty field may also fail the schema: it would otherwise be listed twice
      // and get two issues.
      const wrong = new Set([
        ...fieldNames.filter((name) => !values[name]),
        ...issues.map(({ path }) => path[0] as CustomInput),
      ]);
      // Looked for only once each field is right by itself, so findConflict can count on filled
      // and valid values. With two wrong fields conflict is false and the loop goes over both;
      // with none wrong and no conflict it goes over an empty set and adds nothing.
      const conflict = wrong.size === 0 && findConflict?.(values);
      for (const name of conflict ? [conflict] : wrong)
        context.addIssue({ code: 'custom', message: describe(name, values[name]), path: [name] });
      // Returned even after issues were added; zod then fails the parse, and the values are not
      // submitted.
      return values;
    }),
    onSubmit(values) {
      const { inputFormValues, ...selections } = toSelections(values);
      // The remembered inputs come first, so that those of other screens survive and those of this
      // one are replaced: a remembered phone and a newly typed clabe are both kept, while an older
      // clabe gives way.
      const data = { ...selections, inputFormValues: { ...formValues, ...inputFormValues } };
      send({ type: 'NEXT', data });
    },
  });
  const inputs = useRenderFundingInputFormFields(fields, { ...form, getLabel });

  return {
    ...callbacks,
    // The money goes to what is typed here. What comes in needs no account of the customer's.
    settingsLock: sdkMethod?.mode === FundingMode.Withdraw ? 'holds' : undefined,
    hasInputs: true,
    title: getScreenTitle(
      Object.fromEntries(fieldNames.map((fieldName) => [fieldName, getLabel({ fieldName })])),
    ),
    bodyMiddleContent: (
      <AddressFormBody onSubmit={form.submit}>
        {note && (
          <Text tone="neutral" type="body2">
            {note}
          </Text>
        )}
        {topContent}
        {inputs}
      </AddressFormBody>
    ),
    bodyBottomContent: (
      <>
        <Body.BottomButton
          loading={form.isSubmitting}
          onPress={form.submit}
          text={t('OneFunding.PayAmigo.Continue')}
        />
        <OtherWays />
      </>
    ),
  };
}

export function useCustomSingleInputFieldScreenBase(
  fieldName: CustomInput,
  { fieldOverrides }: Pick<CustomInputScreen, 'fieldOverrides'> = {},
): OneFundingScreenProps {
  const { t } = useTranslation();
  // An array literal in the call below would be a new list at each render, and the hooks that
  // receive the names would see them change every time.
  const fieldNames = useMemo(() => [fieldName], [fieldName]);
  return useCustomMultipleInputFieldScreenBase({
    fieldNames,
    fieldOverrides,
    getScreenTitle: (labels) =>
      t('OneFunding.FundingInputForm.EnterField', { field: labels[fieldName] ?? fieldName }),
  });
}
