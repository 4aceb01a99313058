/*
 * Edits the billing address for a card that is about to be added. The form starts from the
 * profile's address, overlaid with what the store already holds for the new card. A country chosen
 * elsewhere comes back as a route parameter and is put into the form, and saving writes the
 * address to the store and goes back.
 */
import { FormScreen } from '@frontend/design-system-ui-kit-mobile';
import { TextField } from '@frontend/forms';
import { cardTexts, useBillingAddressForm } from '@frontend/funding-sdk/cards';
import { accountProfileSelector } from '@frontend/monorepo-user-account-legacy';
import { useEffect, useEffectEvent } from 'react';
import { useWatch } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { setNewCardAddress, setNewCardCountry, setNewCardPostcode } from '../../../trading/trade';

import { fixedBillingCountrySelector, newCardAddressSelector } from '../creditCardSlice';
import { CountryDropdown } from '../dropdown/CountryDropdown';
import { useTranslation } from '../texts';

export function AddressCardScreen() {
  const { t } = cardTexts.useTranslation();
  // Two sets of texts meet here: t reads those of the funding SDK, and own.t those kept with the
  // credit card screens.
  const own = useTranslation();
  const navigation = useRootNavigation();
  const dispatch = useDispatch();
  const { newCountryCode } = useRouteParams<'AddressCard'>();
  const isCountryFixed = useSelector(fixedBillingCountrySelector);
  const { city, postal_code, country } = useSelector(accountProfileSelector) ?? {};
  // The order of the spread decides which address wins. The store's fields come last, so a city
  // saved there replaces the one from the profile, while address1 can come from the store alone.
  const form = useBillingAddressForm({
    address: { city, postal_code, country, ...useSelector(newCardAddressSelector) },
    // The address is split over three actions. All of them are dispatched before going back, so
    // the store is up to date when the previous screen returns.
    onSubmit(address) {
      dispatch(setNewCardAddress({ address1: address.address1, city: address.city }));
      dispatch(setNewCardPostcode({ postal_code: address.postal_code }));
      dispatch(setNewCardCountry({ country: address.country }));
      navigation.goBack();
    },
  });
  const { control, isSubmitting, submit } = form;
  const countryCode = useWatch({ control, name: 'country' });

  // Being an effect event, it reaches the current form without making it a dependency. Otherwise a
  // new form object could run the effect again and put the parameter's country over a later value.
  const takeCountry = useEffectEvent((chosen: string) => form.setValue('country', chosen));
  // Runs when the parameter changes. Without one, the form keeps the country that it started with.
  useEffect(() => {
    if (newCountryCode) takeCountry(newCountryCode);
  }, [newCountryCode]);

  return (
    <FormScreen
      buttonText={t('ADD_CARD.BILLING_ADDRESS.SAVE')}
      isSubmitting={isSubmitting}
      onBack={navigation.goBack}
      onSubmit={submit}
      testID="AddressCard"
      text={t('ADD_CARD.BILLING_ADDRESS.TEXT')}
      title={t('ADD_CARD.BILLING_ADDRESS.TITLE')}
    >
      <TextField
        autoComplete="street-address"
        control={control}
        label={t('ADD_CARD.BILLING_ADDRESS.address1')}
        name="address1"
      />
      <TextField control={control} label={t('ADD_CARD.BILLING_ADDRESS.city')} name="city" />
      <TextField
        autoCapitalize="characters"
        autoComplete="postal-code"
        control={control}
        label={t('ADD_CARD.BILLING_ADDRESS.postal_code')}
        name="postal_code"
      />
      <CountryDropdown
        countryCode={countryCode}
        fixedInfoNote={isCountryFixed ? own.t('ADD_CARD.BILLING_ADDRESS.COUNTRY_FIXED') : undefined}
        label={t('ADD_CARD.BILLING_ADDRESS.country')}
        onSelectOptions={{ route: 'AddressCard' }}
        searchHint={own.t('ADD_CARD.BILLING_ADDRESS.COUNTRY_SEARCH')}
      />
    </FormScreen>
  );
}
