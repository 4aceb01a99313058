/*
 * Defines the English texts of the spin-to-win screens and exports the hook that looks them up by
 * key.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The two IDENTITY_VERIFICATION keys are put together at run time from their last part, so a
 * search for the full key won't find that use. Callers must pass a value named amount wherever a
 * text holds that placeholder.
 */
export const { useTranslation } = defineTexts({
  'ONBOARDING.SPIN_TO_WIN.ACTIVATED.BUTTON': 'Verify your identity',
  'ONBOARDING.SPIN_TO_WIN.ACTIVATED.HEADING': 'Your spins are waiting',
  'ONBOARDING.SPIN_TO_WIN.ACTIVATED.SUBHEADING':
    'Finish setting up for a chance to win up to {{amount}}.',
  'ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.DEPOSIT_AND_TRADE': 'Deposit and trade',
  'ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.IDENTITY_VERIFICATION.COMPLETED': 'Identity verified',
  'ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.IDENTITY_VERIFICATION.INCOMPLETE': 'Confirm it’s you',
  'ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.SIGNED_UP': 'Signed up',
  'ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.SPINS': 'Spin to win up to {{amount}}',
  'ONBOARDING.SPIN_TO_WIN.VERIFIED.BUTTON': 'Continue',
  'ONBOARDING.SPIN_TO_WIN.VERIFIED.HEADING': 'You’re verified',
  'ONBOARDING.SPIN_TO_WIN.VERIFIED.SUBHEADING':
    'One step is left for your chance to win up to {{amount}}.',
});
