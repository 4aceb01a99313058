/*
 * Holds the English texts of the sweep's steps and makes the translation hook that its components
 * share. Some keys are reached indirectly: getSweepProblem returns them as plain values, and
 * ReviewStep translates them.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Keys that end in _one and _other are asked for without the ending, and count picks between them:
 * DUST.ENTRY with a count of 3 gives "3 balances are too small to trade". The names in double
 * braces must match what the caller passes, such as asset, date or amount.
 */
export const dustTexts = defineTexts({
  'DUST.TITLE': 'Convert small balances',
  'DUST.ENTRY_one': '1 balance is too small to trade',
  'DUST.ENTRY_other': '{{count}} balances are too small to trade',
  'DUST.PICK.BODY': 'These are too small to trade. Once a day, you can turn them into {{asset}}.',
  'DUST.PICK.TOTAL': 'Before the fee',
  'DUST.PICK.REVIEW': 'Review',
  'DUST.PICK.COOLDOWN': 'You can convert once a day. Come back after {{date}}.',
  'DUST.EMPTY.TITLE': 'No small balances',
  'DUST.EMPTY.BODY': 'Balances that are too small to trade will show up here.',
  'DUST.REVIEW.TITLE': 'Review conversion',
  'DUST.REVIEW.SUBTITLE_one': 'for 1 small balance',
  'DUST.REVIEW.SUBTITLE_other': 'for {{count}} small balances',
  'DUST.REVIEW.FEE': 'Fee',
  'DUST.REVIEW.RECEIVE': 'You get',
  'DUST.REVIEW.CONFIRM': 'Confirm conversion',
  'DUST.REVIEW.NEW_QUOTE': 'Get a new price',
  'DUST.REVIEW.CHANGE': 'Choose again',
  'DUST.ERROR.EXPIRED': 'This price has expired. Nothing was converted.',
  'DUST.ERROR.COOLDOWN': 'You can convert small balances once a day. Please try again tomorrow.',
  'DUST.ERROR.NOTHING': 'These balances have changed, or are worth less than the fee.',
  'DUST.ERROR.NO_QUOTE': 'We couldn’t get a price. Check your connection and try again.',
  'DUST.ERROR.FAILED': 'That didn’t go through. Nothing was converted.',
  'DUST.CHECKING': 'Checking your last conversion…',
  'DUST.DONE.TITLE': 'Your small balances are converted',
  'DUST.DONE.BODY': '{{amount}} is in your balance.',
  'DUST.DONE.RECEIPT_PENDING': 'Preparing your receipt…',
  'DUST.DONE.RECEIPT_LATE': 'Your receipt isn’t ready yet',
  'DUST.DONE.RECEIPT_LATE_BODY': 'You’ll find it in your history shortly',
});

export const { useTranslation } = dustTexts;
