/*
 * Defines the wording of the first-buy screens and joins the engage flow's texts to it, so that
 * one `useTranslation` serves both. The label of the skip button, for one, has no entry here and
 * has to come from that second set. Names in double braces are placeholders and must match the
 * params passed to `t`.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { engageFlowTexts } from '../engageFlow/texts';

export const firstBuyTexts = defineTexts(
  {
    'ONBOARDING.FIRST_BUY.BODY': 'Start with a popular one. You choose the amount next.',
    'ONBOARDING.FIRST_BUY.BUYERS': '{{buyers}} buyers',
    'ONBOARDING.FIRST_BUY.SEE_ALL': 'See all crypto',
    'ONBOARDING.FIRST_BUY.TITLE': 'Choose an asset',
    'ONBOARDING.RECURRING_BUY.BODY':
      'Buying {{amount}} each week evens out the ups and downs. Change or stop it any time.',
    'ONBOARDING.RECURRING_BUY.DISCLAIMER':
      'Had you bought each week for the past year, before fees. Past prices don’t predict future ones.',
    'ONBOARDING.RECURRING_BUY.ONCE': 'Buy once',
    'ONBOARDING.RECURRING_BUY.TITLE': 'Buy {{asset}} every week?',
    'ONBOARDING.RECURRING_BUY.WEEKLY': 'Buy weekly',
    'ONBOARDING.TRADE_SUCCESS.BODY': 'You’ll find it in your portfolio.',
    'ONBOARDING.TRADE_SUCCESS.SCHEDULED_BODY':
      'You can change or cancel it any time, among the orders of your account.',
  },
  engageFlowTexts,
);

export const { useTranslation } = firstBuyTexts;
