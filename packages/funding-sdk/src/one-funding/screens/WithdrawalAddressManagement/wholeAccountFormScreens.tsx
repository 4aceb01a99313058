/*
 * Builds the form for a whole fiat account, both for adding one and for editing a saved one. The
 * two exported hooks differ in where the method, fields and saved address come from, and share one
 * hook for the rest. Submitted values go from the form to the saving hook, which gets the form's
 * showRefusal to report a refusal back.
 */
import type { OneFundingScreenProps } from '../../../core/kit';
import type { FundingSDKAddress, FundingSDKMethod } from '../../../core/types';
import { useOneFundingDepComponents } from '../../context';
import { Body, useOneFundingScreenCommonCallbacks } from '../shared';
import { AddressFormBody, DeleteAddressButton } from './AddressFormBody';
import { getUiFormFields, type UiFormField } from './form/uiFormFields';
import { useRenderFundingInputFormFields } from './form/useRenderFundingInputFormFields';
import { getSavedValues, useWithdrawalAddressForm } from './form/useWithdrawalAddressForm';
import { useAddressSaving } from './saving/useAddressSaving';
import { useTranslation } from './texts';
import { useEditedAddress } from './useEditedAddress';
import { useNewAccountFields } from './useNewAccountFields';

interface AccountForm {
  sdkMethod: FundingSDKMethod | undefined;
  /**
   * Order matters: the last field is rendered apart from the others, as the name input.
   */
  fields: readonly UiFormField[];
  /**
   * Its presence alone switches the title to editing and adds the delete button.
   */
  edited?: FundingSDKAddress;
}

function useWholeAccountForm({ sdkMethod, fields, edited }: AccountForm): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Text } = useOneFundingDepComponents();
  const saving = useAddressSaving(sdkMethod, edited);
  const form = useWithdrawalAddressForm({
    sdkMethod,
    fields,
    edited,
    // The callback refers to form before that constant is assigned, which works because it runs on
    // submit, after the render. The written return type keeps TypeScript from inferring form's
    // type in a circle.
    onSubmit: (values): Promise<void> => saving.save(values, form.showRefusal),
  });
  // Of four fields, the first three are rendered here and the fourth below. An empty list gives
  // two empty parts.
  const detailInputs = useRenderFundingInputFormFields(fields.slice(0, -1), form);
  const nameInput = useRenderFundingInputFormFields(fields.slice(-1), form);
  return {
    ...useOneFundingScreenCommonCallbacks(),
    settingsLock: 'holds',
    hasInputs: true,
    title: t(edited ? 'OneFunding.Addresses.EditTitle_fiat' : 'OneFunding.Addresses.Add_fiat'),
    bodyMiddleContent: (
      <AddressFormBody onSubmit={form.submit}>
        {saving.notices}
        <Text tone="neutral" type="body2">
          {sdkMethod?.texts.displayName} · {t('OneFunding.Addresses.OwnAccountOnly')}
        </Text>
        {detailInputs}
        {nameInput}
      </AddressFormBody>
    ),
    bodyBottomContent: (
      <>
        <Body.BottomButton
          {...saving.buttonProps}
          loading={form.isSubmitting}
          onPress={form.submit}
        />
        {edited && <DeleteAddressButton sdkAddress={edited} />}
      </>
    ),
  };
}

export const useFiatWithdrawalEnterAccountDetailsFormScreen = () =>
  useWholeAccountForm(useNewAccountFields());

/**
 * Saved values are read just when an address was found. Without one, the shared hook shows the
 * title for adding and no delete button.
 */
export function useFiatWithdrawalEditAccountFormScreen(): OneFundingScreenProps {
  const { sdkAddress: edited, sdkMethod } = useEditedAddress();
  const fields = getUiFormFields(sdkMethod, edited && getSavedValues(edited));
  return useWholeAccountForm({ sdkMethod, fields, edited });
}
