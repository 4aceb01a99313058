/*
 * Builds the screen that renames a saved crypto address or leads to its deletion. Only the name is
 * an input; the other fields are previews of the saved values. Those values go back to
 * useAddressSaving with the new name, which updates the address instead of adding one.
 */
import type { OneFundingScreenProps } from '../../../core/kit';
import { Body, useOneFundingScreenCommonCallbacks } from '../shared';
import { AddressFormBody, DeleteAddressButton } from './AddressFormBody';
import { InputValuePreview } from './form/InputValuePreview';
import { getFieldPreviewValue, getUiFormFields } from './form/uiFormFields';
import { useRenderFundingInputFormFields } from './form/useRenderFundingInputFormFields';
import { getSavedValues, useWithdrawalAddressForm } from './form/useWithdrawalAddressForm';
import { useAddressSaving } from './saving/useAddressSaving';
import { useTranslation } from './texts';
import { useEditedAddress } from './useEditedAddress';

export function useCryptoWithdrawalRenameAddressFormScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { sdkAddress: edited, sdkMethod } = useEditedAddress();
  const saving = useAddressSaving(sdkMethod, edited);
  // Undefined if the route holds no address; the fields are then built without saved values.
  const saved = edited && getSavedValues(edited);
  const fields = getUiFormFields(sdkMethod, saved);
  // The name comes last. Checking it alone keeps the fields that can't be edited here from
  // blocking a rename.
  const fieldsToCheck = fields.slice(-1);
  const form = useWithdrawalAddressForm({
    sdkMethod,
    fields,
    fieldsToCheck,
    edited,
    // The saved details are sent unchanged and only the name is replaced, which lets
    // hasSameDetails recognise a rename and spare the user the second factor.
    onSubmit: ({ name }): Promise<void> => saving.save({ ...saved, name }, form.showRefusal),
  });
  const nameInput = useRenderFundingInputFormFields(fieldsToCheck, form);
  return {
    ...useOneFundingScreenCommonCallbacks(),
    settingsLock: 'holds',
    hasInputs: true,
    title: t('OneFunding.Addresses.EditTitle_crypto'),
    bodyMiddleContent: (
      <AddressFormBody onSubmit={form.submit}>
        {saving.notices}
        {nameInput}
        {fields.slice(0, -1).map((field) => (
          <InputValuePreview
            key={field.fieldName}
            label={form.getLabel(field)}
            value={getFieldPreviewValue(field)}
          />
        ))}
      </AddressFormBody>
    ),
    bodyBottomContent: (
      <>
        <Body.BottomButton
          {...saving.buttonProps}
          loading={form.isSubmitting}
          onPress={form.submit}
        />
        <DeleteAddressButton sdkAddress={edited} />
      </>
    ),
  };
}
