/*
 * Defines the English wording for the cooling-off period and for the prompts to verify, and hands
 * it out through a useTranslation hook made for these keys.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The title's {{remainingTime}} is filled in when it is shown, so the placeholder must keep its
 * exact spelling. StartVerification has two bodies: the plain one says that depositing and buying
 * need it, the optional one that the customer can go on meanwhile.
 */
export const { useTranslation } = defineTexts({
  'ONBOARDING.COOL_OFF.BODY':
    'UK rules give new customers 24 hours to think it over. You can make a deposit meanwhile.',
  'ONBOARDING.COOL_OFF.DEPOSIT': 'Deposit',
  'ONBOARDING.COOL_OFF.ENDING_TITLE': 'You can trade after your cooling-off period',
  'ONBOARDING.COOL_OFF.LATER': 'Not now',
  'ONBOARDING.COOL_OFF.OVER_BODY': 'Your 24 hours to think it over have passed.',
  'ONBOARDING.COOL_OFF.OVER_TITLE': 'You can trade now',
  'ONBOARDING.COOL_OFF.TITLE': 'You can trade in {{remainingTime}}',
  'ONBOARDING.COOL_OFF.VERIFIED_BODY':
    'You’re verified. UK rules give new customers 24 hours to think it over before a first trade.',
  'OnboardingGuide.RevampedVerificationPending.body':
    'There’s nothing more for you to do right now.',
  'OnboardingGuide.RevampedVerificationPending.button': 'See status',
  'OnboardingGuide.RevampedVerificationPending.title': 'Verification in progress',
  'OnboardingGuide.StartVerification.body':
    'It takes a few minutes, and you need it to deposit money and buy.',
  'OnboardingGuide.StartVerification.body.optional':
    'It takes a few minutes. Meanwhile, you can go on as usual.',
  'OnboardingGuide.StartVerification.button': 'Get verified',
  'OnboardingGuide.StartVerification.title': 'Verify your identity',
});
