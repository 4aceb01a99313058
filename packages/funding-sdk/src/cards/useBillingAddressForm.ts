/*
 * Sets up the billing address form: the known address fills the fields, the schema checks them
 * with translated messages, and the result goes to the caller's onSubmit.
 */
import { useZodForm } from '@frontend/forms';
import type { BillingAddress } from '../core/types/address';
import { getValidationSchema } from './getValidationSchema';
import { cardTexts } from './texts';

interface BillingAddressFormOptions {
  /** What is known of it; the customer's own, at first. */
  address: BillingAddress;
  onSubmit: (address: Required<BillingAddress>) => unknown;
}

export function useBillingAddressForm({ address, onSubmit }: BillingAddressFormOptions) {
  const { t } = cardTexts.useTranslation();
  // Missing parts become empty strings, which the schema then reports as required.
  const { address1 = '', city = '', postal_code = '', country = '' } = address;
  return useZodForm({
    schema: getValidationSchema({
      required: t('ADD_CARD.BILLING_ADDRESS.MISSING'),
      postalCode: t('ADD_CARD.BILLING_ADDRESS.WRONG_POSTAL_CODE'),
    }),
    defaultValues: { address1, city, postal_code, country },
    // The schema trims only its own copy for the check, so the typed postal code is trimmed again
    // here.
    onSubmit: (typed) => onSubmit({ ...typed, postal_code: typed.postal_code.trim() }),
  });
}
