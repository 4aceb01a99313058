/*
 * Holds the wording for a try at Plaid that ended short of success. `PlaidKycAutofill` builds the
 * keys from the ending's name, so a new ending needs its own ACTION, BODY and TITLE here.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'PLAID_AUTOFILL.Canceled.ACTION': 'Open Plaid',
  'PLAID_AUTOFILL.Canceled.BODY': 'You left Plaid before the end. Open it again when you’re ready.',
  'PLAID_AUTOFILL.Canceled.TITLE': 'Your details aren’t confirmed yet',
  'PLAID_AUTOFILL.Error.ACTION': 'Try again',
  'PLAID_AUTOFILL.Error.BODY': 'The check with Plaid didn’t go through.',
  'PLAID_AUTOFILL.Error.TITLE': 'We couldn’t confirm your details',
  'PLAID_AUTOFILL.Fallback.ACTION': 'Verify on the web',
  'PLAID_AUTOFILL.Fallback.BODY': 'You can finish this step on our website.',
  'PLAID_AUTOFILL.Fallback.TITLE': 'Plaid isn’t available right now',
});
