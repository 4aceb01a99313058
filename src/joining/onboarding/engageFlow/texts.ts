/*
 * Defines the English texts of the engage flow and gives out the two ways to read them.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Callers fill in the parts in double braces: place 1 and total 2 give “Question 1 of 2”. A
 * renamed placeholder has to change at its callers too.
 */
export const engageFlowTexts = defineTexts({
  'ONBOARDING.ENGAGE.CONTINUE': 'Continue',
  'ONBOARDING.ENGAGE.LINK_BANK.BUTTON': 'Link a bank account',
  'ONBOARDING.ENGAGE.LINK_BANK.FAILED': 'We couldn’t start linking your bank. Please try again.',
  'ONBOARDING.ENGAGE.QUESTIONS.PLACE': 'Question {{place}} of {{total}}',
  'ONBOARDING.ENGAGE.QUESTIONS.experience': 'How much have you invested before?',
  'ONBOARDING.ENGAGE.QUESTIONS.goal': 'What brings you to {{APP_TITLE}}?',
  'ONBOARDING.ENGAGE.ANSWERS.earn': 'Earning rewards on what I hold',
  'ONBOARDING.ENGAGE.ANSWERS.explore': 'I’m just looking around',
  'ONBOARDING.ENGAGE.ANSWERS.invest': 'Investing for the long term',
  'ONBOARDING.ENGAGE.ANSWERS.none': 'This is my first time',
  'ONBOARDING.ENGAGE.ANSWERS.regular': 'I invest regularly',
  'ONBOARDING.ENGAGE.ANSWERS.some': 'A few times',
  'ONBOARDING.ENGAGE.ANSWERS.trade': 'Trading actively',
  'ONBOARDING.ENGAGE.SKIP': 'Skip',
  'ONBOARDING.ENGAGE.WATCH_LIST.BODY':
    'They’ll wait for you on your watchlist. You can change it any time.',
  'ONBOARDING.ENGAGE.WATCH_LIST.FIRST_TITLE': 'Welcome! Pick assets to follow',
  'ONBOARDING.ENGAGE.WATCH_LIST.TITLE': 'Pick assets to follow',
});

/**
 * `t` also serves code that runs outside rendering, such as the failure toast in `bankLink.ts`,
 * where a hook can't be called.
 */
export const { t, useTranslation } = engageFlowTexts;
