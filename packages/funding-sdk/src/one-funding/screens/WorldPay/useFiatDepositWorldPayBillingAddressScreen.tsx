/*
 * Asks for the billing address of a card and stores it in the flow state, where the add-card
 * screen reads it. The form starts from the customer's profile, overlaid with whatever was entered
 * earlier in the flow. Both the form element and the bottom button use the same submit.
 */
import { Field } from '@frontend/forms';
import { useCountriesIndex } from '@frontend/monorepo-intl-legacy';
import { cardTexts } from '../../../cards/texts';
import { useBillingAddressForm } from '../../../cards/useBillingAddressForm';
import type { OneFundingScreenProps } from '../../../core/kit';
import { useReadProfile } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useFundingSDKFlowSpecificState, useOneFundingDepComponents } from '../../context';
import { Body, useOneFundingScreenCommonCallbacks, useOneFundingSend } from '../shared';

/**
 * These names serve three purposes: form field, React key and ending of the label's text key. For
 * example, 'city' is labelled by ADD_CARD.BILLING_ADDRESS.city.
 */
const TEXT_FIELDS = ['address1', 'city', 'postal_code'] as const;

export function useFiatDepositWorldPayBillingAddressScreen(): OneFundingScreenProps {
  const { t } = cardTexts.useTranslation();
  const { CountryInput, Form, Layout, Text, TextInput } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const callbacks = useOneFundingScreenCommonCallbacks();
  // An index from code to name, which the country input needs as a list: { FR: 'France' } becomes
  // [{ code: 'FR', name: 'France' }].
  const { countries } = useCountriesIndex();
  // The fallback object lets the screen render before the profile has arrived. This country also
  // decides whether the country input is disabled: it is for 'US', judged by the profile and not
  // by the form's current value.
  const { city, postal_code, country } =
    useReadProfile({ params: { options: requestOptions } }).data ?? {};
  const [entered] = useFundingSDKFlowSpecificState('CardPayDeposit', 'billingAddress');
  // The entered address is spread last and so wins: with Lyon in the profile and Paris entered
  // before, the form gets Paris. The street line is not taken from the profile, so on a first
  // visit it has no starting value.
  const { control, isSubmitting, submit } = useBillingAddressForm({
    address: { city, postal_code, country, ...entered },
    // The address is saved in the same event that moves the flow on, so the next screen does not
    // depend on a separate write.
    onSubmit: (billingAddress) =>
      send({
        type: 'SUBMIT_ADDRESS',
        data: { flowSpecific: { CardPayDeposit: { billingAddress } } },
      }),
  });

  return {
    ...callbacks,
    hasInputs: true,
    title: t('ADD_CARD.BILLING_ADDRESS.TITLE'),
    bodyMiddleContent: (
      <Form onSubmit={submit}>
        <Layout gap={3}>
          <Text tone="neutral" type="body2">
            {t('ADD_CARD.BILLING_ADDRESS.TEXT')}
          </Text>
          {TEXT_FIELDS.map((name) => (
            <Field key={name} control={control} name={name}>
              {({ ref, value, onChange }, error) => (
                <TextInput
                  ref={ref}
                  error={error}
                  label={t(`ADD_CARD.BILLING_ADDRESS.${name}`)}
                  onChange={onChange}
                  value={value}
                />
              )}
            </Field>
          ))}
          <Field control={control} name="country">
            {({ value, onChange }, error) => (
              <CountryInput
                countries={Object.entries(countries).map(([code, name]) => ({ code, name }))}
                disabled={country === 'US'}
                error={error}
                label={t('ADD_CARD.BILLING_ADDRESS.country')}
                onChange={onChange}
                value={value}
              />
            )}
          </Field>
        </Layout>
      </Form>
    ),
    bodyBottomContent: (
      <Body.BottomButton
        loading={isSubmitting}
        onPress={submit}
        text={t('ADD_CARD.BILLING_ADDRESS.SAVE')}
      />
    ),
  };
}
