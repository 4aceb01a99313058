/*
 * Asks whether the customer is a permitted client and sends the answer as 'enabled' or 'disabled'.
 * Certifying first runs the validation of the fields in the context, where the checkbox has
 * registered itself; declining skips it, since nothing has to be ticked for a no. The screen
 * closes when the submission succeeds, and stays open with an error text when it fails.
 */
import { FormScreen, OtherAction } from '@frontend/design-system-ui-kit-mobile';
import { useSubmitCanadaClientCertification } from '@frontend/monorepo-user-account-legacy';
import { useEffect, useState } from 'react';
import { useRootNavigation } from '../../../../base/navigation';
import { CheckboxTradeConfirm } from './CheckboxTradeConfirm';
import { useTranslation } from './texts';
import { createValidatedFields, ValidatedScrollViewContext } from './ValidatedField';

export function CanadaClientCertification() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { submit, isLoading, success, error } = useSubmitCanadaClientCertification();
  const [isChecked, setIsChecked] = useState(false);
  // The function is passed uncalled, so React makes the set once. A new set on each render would
  // lose what the checkbox registered in the former one.
  const [fields] = useState(createValidatedFields);

  // Going back does not carry the answer: whoever opened the screen through
  // useGetCanadaClientCertification learns it from the changed status in the store.
  useEffect(() => {
    if (success) navigation.goBack();
  }, [success, navigation]);

  // With the box unticked, validate() shows the error and gives false, so submit('enabled') is not
  // reached.
  return (
    <FormScreen
      buttonText={t('CANADA_REGULATORY.CLIENT_CERTIFICATION.CERTIFY')}
      error={error && t('CANADA_REGULATORY.CLIENT_CERTIFICATION.ERROR')}
      isSubmitting={isLoading}
      onBack={navigation.goBack}
      onSubmit={() => fields.validate() && submit('enabled')}
      otherActions={
        <OtherAction
          disabled={isLoading}
          onPress={() => submit('disabled')}
          text={t('CANADA_REGULATORY.CLIENT_CERTIFICATION.DECLINE')}
        />
      }
      text={t('CANADA_REGULATORY.CLIENT_CERTIFICATION.BODY')}
      title={t('CANADA_REGULATORY.CLIENT_CERTIFICATION.TITLE')}
    >
      <ValidatedScrollViewContext value={fields}>
        <CheckboxTradeConfirm
          errorMessage={t('CANADA_REGULATORY.CLIENT_CERTIFICATION.CONFIRM_ERROR')}
          isChecked={isChecked}
          onChange={() => setIsChecked(!isChecked)}
          onInfoPress={() => navigation.navigate('CanadaClientCertificationInfoPanel')}
          text={t('CANADA_REGULATORY.CLIENT_CERTIFICATION.PERMITTED')}
        />
      </ValidatedScrollViewContext>
    </FormScreen>
  );
}
