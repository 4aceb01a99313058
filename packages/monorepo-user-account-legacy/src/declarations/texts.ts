import { defineTexts } from '@frontend/monorepo-intl-legacy';

/** Each country's sentence for "yes" and for "no". A screen's table includes it. */
export const marginEligibilityTexts = defineTexts({
  'USER_ACCOUNT.MARGIN_ELIGIBILITY.US.ENABLED':
    'I confirm that I am an eligible contract participant.',
  'USER_ACCOUNT.MARGIN_ELIGIBILITY.US.DISABLED': 'I am not an eligible contract participant.',
  'USER_ACCOUNT.MARGIN_ELIGIBILITY.CA.ENABLED': 'I confirm that I am a permitted client.',
  'USER_ACCOUNT.MARGIN_ELIGIBILITY.CA.DISABLED': 'I am not a permitted client.',
});
