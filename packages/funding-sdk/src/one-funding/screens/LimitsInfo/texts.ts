/*
 * Holds the wording of the deposit limits and hands out the hook that reads it. The screen builds
 * the keys under Limits.Rails from a method key at run time, so a new rail there needs a text of
 * the same name here.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'Limits.Title': 'Deposit limits',
  'Limits.Intro': 'Limits are rolling: each deposit counts until its period has passed.',
  'Limits.None': 'There is no limit on these deposits.',
  'Limits.LoadFailed': 'We couldn’t load your limits.',
  'Limits.TryAgain': 'Try again',
  'Limits.Left': '{{amount}} left',
  'Limits.LimitLabels.Transaction': '{{amount}} at a time',
  'Limits.LimitLabels.Daily': '{{amount}} a day',
  'Limits.LimitLabels.Weekly': '{{amount}} a week',
  'Limits.LimitLabels.Monthly': '{{amount}} a month',
  'Limits.LimitLabels.Lifetime': '{{amount}} in all',
  'Limits.Rails.cashDeposit': 'All cash deposits',
  'Limits.Rails.easyBankTransfer': 'Easy bank transfer',
  'Limits.Rails.fps': 'Faster Payments',
  'Limits.Rails.sepa': 'SEPA',
  'Limits.Rails.wireDeposit': 'Wire transfer',
});
