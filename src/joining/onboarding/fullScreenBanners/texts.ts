/*
 * Defines the English wording of the banners in this folder and turns it into the useTranslation
 * hook that they import. The views look texts up by literal key, so a renamed key has to change in
 * the views and in the translations together. The success layouts also ask this hook for
 * FTUE_BANNER keys, which are not in the table written out here, so they depend on firstStepTexts
 * being passed as the second argument.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { firstStepTexts } from '../texts';

/**
 * A name in double braces is filled in by the caller and must match the option it passes. Verified
 * calls t with { limit }, so {{limit}} in LIMITED_BODY becomes the formatted amount, for example
 * that of 4000 USD. Renaming it on one side only would leave the amount out of the sentence.
 */
export const { useTranslation } = defineTexts(
  {
    'NEXT_BEST_ACTIONS.WELCOME.BODY':
      'Sign in to see your crypto, stocks and cash, and how they are doing.',
    'NEXT_BEST_ACTIONS.WELCOME.BUTTON': 'Create an account',
    'NEXT_BEST_ACTIONS.WELCOME.HEADING': 'All you own, in one place',
    'NEXT_BEST_ACTIONS.WELCOME.REQUIREMENTS': 'What a new account needs',
    'NEXT_BEST_ACTIONS.WELCOME.SECONDARY_BUTTON': 'Sign in',
    'ONBOARDING.EXPRESS_VERIFYING.BODY': 'This usually takes less than a minute.',
    'ONBOARDING.EXPRESS_VERIFYING.TEXT': 'Verifying your identity',
    'ONBOARDING.IDENTITY_VERIFIED.BODY': 'Your account is ready. You can deposit, buy and sell.',
    'ONBOARDING.IDENTITY_VERIFIED.BUY': 'Buy an asset',
    'ONBOARDING.IDENTITY_VERIFIED.DEPOSIT': 'Deposit',
    'ONBOARDING.IDENTITY_VERIFIED.DUE.locked':
      'UK rules ask for an assessment before you trade. It is locked for now: read up on the risks, and try again when it opens.',
    'ONBOARDING.IDENTITY_VERIFIED.DUE.missingFlow':
      'UK rules ask for a short assessment before you trade. After it, new customers have 24 hours to think it over.',
    'ONBOARDING.IDENTITY_VERIFIED.DUE.unverified': 'There is more to do before you can trade.',
    'ONBOARDING.IDENTITY_VERIFIED.LATER': 'Not now',
    'ONBOARDING.IDENTITY_VERIFIED.LIMITED_BODY':
      'Your account is ready, with a limit of {{limit}} until you add a photo of your ID.',
    'ONBOARDING.IDENTITY_VERIFIED.TITLE': 'You’re verified',
    'ONBOARDING.KYC_FLOW.CONTINUE': 'Continue',
    'ONBOARDING.KYC_FLOW.PENDING.PARAGRAPH':
      'We have all that we need for now. Come back later for the result.',
    'ONBOARDING.KYC_FLOW.PENDING.TITLE': 'We’re reviewing your answers',
    'ONBOARDING.VERIFYING.BUTTON': 'Got it',
    'ONBOARDING.VERIFYING.TEXT':
      'Most reviews take a few minutes. You can leave this screen and come back later.',
    'ONBOARDING.VERIFYING.TITLE': 'We’re reviewing your documents',
    'UNVERIFIED_CORPORATE_ACCOUNT.BODY':
      'Business accounts are verified on our website. Finish there, then sign in here again.',
    'UNVERIFIED_CORPORATE_ACCOUNT.CTA': 'Sign out',
    'UNVERIFIED_CORPORATE_ACCOUNT.TITLE': 'Your business isn’t verified yet',
  },
  firstStepTexts,
);
