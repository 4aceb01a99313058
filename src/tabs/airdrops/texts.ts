/*
 * Defines the English texts of the airdrop feature and the two ways to read them. Plain functions
 * use `t`, as the info sheet in screens.ts does, while `useTranslation` is the hook for
 * components. The files under lang hold German, Spanish and French wording for the same 'AIRDROP.'
 * keys, so a key that is added, renamed or dropped here has to be changed there too.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Values are put in by placeholder name: with `asset` set to 'BTC', 'AIRDROP.BUY' becomes 'Buy
 * BTC'. Renaming a placeholder means changing the callers that pass it and the same text in each
 * language.
 */
export const { t, useTranslation } = defineTexts({
  'AIRDROP.BADGE.QUALIFIED': 'You qualify',
  'AIRDROP.BOTTOM_SHEET.DISCLAIMER':
    'What you get depends on how many people take part. Terms apply.',
  'AIRDROP.COUNTDOWN.DAYS': 'days',
  'AIRDROP.COUNTDOWN.HOURS': 'hours',
  'AIRDROP.COUNTDOWN.MINUTES': 'min',
  'AIRDROP.COUNTDOWN.SECONDS': 'sec',
  'AIRDROP.DETAILS.DEADLINE': 'Tasks count until',
  'AIRDROP.DETAILS.DROP_DATE': 'Drop date',
  'AIRDROP.DETAILS.REWARD': 'You get',
  'AIRDROP.DETAILS.START': 'Trades count from',
  'AIRDROP.DETAILS.TITLE': 'Details',
  'AIRDROP.EMPTY.BODY': 'There is no drop for {{asset}} right now. The next one shows up on Home.',
  'AIRDROP.EMPTY.TITLE': 'This drop has ended',
  'AIRDROP.FAILED_BOTTOM_SHEET.DESCRIPTION':
    'The tasks for this {{asset}} drop weren’t all done in time.',
  'AIRDROP.FAILED_BOTTOM_SHEET.DESCRIPTION_NO_SUBSCRIPTION':
    'Most drops are for members. Join now, and you’re ready for the next one.',
  'AIRDROP.FAILED_BOTTOM_SHEET.TITLE': 'You missed the {{asset}} drop',
  'AIRDROP.HOW_DROPS_WORK.BODY':
    'Complete the tasks before the deadline. On the drop date we share the coins out among everyone who did, and yours arrive in your portfolio by themselves.',
  'AIRDROP.HOW_DROPS_WORK.TITLE': 'How drops work',
  'AIRDROP.PROGRESS.ERROR.BODY': 'We couldn’t check what you have done so far.',
  'AIRDROP.BUY': 'Buy {{asset}}',
  'AIRDROP.SECTION.HOW_IT_WORKS.TITLE': 'How it works',
  'AIRDROP.TASK_DONE': 'Done',
  'AIRDROP.TIMER_CARD.DROP_DATE.SUBTITLE': 'You traded {{formattedAmount}} in time.',
  'AIRDROP.TIMER_CARD.DROP_DATE.TITLE': 'Your coins arrive on {{date}}',
  'AIRDROP.TIMER_CARD.STARTS': 'until your trades count',
  'AIRDROP.TIMER_CARD.SUBTITLE.QUALIFIED': 'Goal: {{formattedAmount}}',
  'AIRDROP.TIMER_CARD.TITLE': 'Time left:',
  'AIRDROP.TIMER_CARD.TITLE.QUALIFIED': 'Your {{asset}} trades',
  'AIRDROP.TIMER_CARD.WARNING.RESUBSCRIBE':
    'Your membership has ended. Join again before the deadline to take part.',
  'AIRDROP.TITLE': 'Drop',
  'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.CTA': 'Join {{APP_TITLE}}+',
});
