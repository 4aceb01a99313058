/*
 * Builds the screen that adds a bank account in steps, one field group at a time, within a single
 * form. Each submit checks only the fields of the current step, keeps the values and moves on; the
 * last one saves. Answers from earlier steps are listed below with a way back to each. If the
 * backend refuses a field of an earlier step, the screen returns there before the error is shown.
 */
import { useState } from 'react';
import type { OneFundingScreenProps } from '../../../core/kit';
import { getFirstZwebError } from '../../../core/utils';
import { useOneFundingDepComponents } from '../../context';
import { Body, useOneFundingScreenCommonCallbacks } from '../shared';
import { AddressFormBody } from './AddressFormBody';
import {
  FieldGroup,
  getFieldGroupByFieldName,
  isFieldErrorInPreviousSequence,
  type SequenceState,
  sequenceStateUtils,
} from './form/fieldSequence';
import { InputValuePreview } from './form/InputValuePreview';
import { type FieldValues, getFieldPreviewValue, getOptionLabel } from './form/uiFormFields';
import { useRenderFundingInputFormFields } from './form/useRenderFundingInputFormFields';
import { useWithdrawalAddressForm } from './form/useWithdrawalAddressForm';
import { useAddressSaving } from './saving/useAddressSaving';
import { useTranslation } from './texts';
import { useNewAccountFields } from './useNewAccountFields';

const { getInitial, getNext, getPrev } = sequenceStateUtils;

const FIRST_STEP = getInitial(Object.values(FieldGroup));

/**
 * Walks forward from the first step until the group matches, so a field of the third group takes
 * two calls of getNext. If the steps run out, the first one is used.
 */
function getStepOf(fieldName: string): SequenceState<FieldGroup> {
  let step: SequenceState<FieldGroup> | undefined = FIRST_STEP;
  while (step && step.current !== getFieldGroupByFieldName(fieldName)) step = getNext(step);
  return step ?? FIRST_STEP;
}

/** The holder, the details, the name; what has been answered stays in sight below. */
export function useFiatWithdrawalEnterAccountDetailsFieldByFieldFormScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Card, Layout, Text } = useOneFundingDepComponents();
  const { sdkMethod, fields } = useNewAccountFields();
  const saving = useAddressSaving(sdkMethod);
  const [step, setStep] = useState(FIRST_STEP);
  const [answers, setAnswers] = useState<FieldValues>({});
  const asked = fields.filter(({ fieldGroup }) => fieldGroup === step.current);
  // On the second step this lists the holder's answers but no optional field that was left empty.
  // A field without a group counts as 0 and so comes before the steps.
  const answered = fields.filter(
    ({ fieldName, fieldGroup = 0 }) => fieldGroup < step.current && answers[fieldName],
  );

  function showRefusal(error: unknown): boolean {
    // The step changes first, because the field to blame isn't among the inputs of the current
    // one.
    if (isFieldErrorInPreviousSequence(error, [step.current], fields))
      setStep(getStepOf(getFirstZwebError(error)?.field ?? ''));
    // The result tells useAddressSaving whether a toast is still needed.
    return form.showRefusal(error);
  }

  const form = useWithdrawalAddressForm({
    sdkMethod,
    fields,
    fieldsToCheck: asked,
    async onSubmit(values): Promise<void> {
      const next = getNext(step);
      // Kept on the last step too, so that the previews are up to date if a refusal leads back to
      // an earlier one.
      setAnswers(values);
      // Three steps mean two moves and one save: only where getNext finds nothing are the values
      // sent.
      if (next) setStep(next);
      else await saving.save(values, showRefusal);
    },
  });
  const inputs = useRenderFundingInputFormFields(asked, form);
  // Undefined on the first step, which leaves onStepBack undefined as well.
  const previous = getPrev(step);
  return {
    ...useOneFundingScreenCommonCallbacks(),
    onStepBack: previous && (() => setStep(previous)),
    settingsLock: 'holds',
    hasInputs: true,
    title: t('OneFunding.Addresses.Add_fiat'),
    bodyMiddleContent: (
      <AddressFormBody onSubmit={form.submit}>
        {saving.notices}
        <Layout gap={2}>
          <Text type="heading5">{t(`OneFunding.Addresses.Step_${step.current}`)}</Text>
          {step.current === FieldGroup.Holder && (
            <Text tone="neutral" type="body2">
              {t('OneFunding.Addresses.OwnAccountOnly')}
            </Text>
          )}
        </Layout>
        {inputs}
        {answered.length > 0 && (
          <Card>
            <Layout gap={4}>
              {answered.map((field) => (
                <InputValuePreview
                  key={field.fieldName}
                  label={form.getLabel(field)}
                  onEditPress={() => setStep(getStepOf(field.fieldName))}
                  value={getFieldPreviewValue(
                    { ...field, defaultValue: answers[field.fieldName] },
                    getOptionLabel,
                  )}
                />
              ))}
            </Layout>
          </Card>
        )}
      </AddressFormBody>
    ),
    bodyBottomContent: (
      <Body.BottomButton
        {...saving.buttonProps}
        {...(step.next && { text: t('OneFunding.Addresses.Continue'), iconStart: undefined })}
        loading={form.isSubmitting}
        onPress={form.submit}
      />
    ),
  };
}
