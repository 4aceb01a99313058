/*
 * Holds the English wording for what follows a trade, and exports the functions that look it up.
 * Callers pick a text by its key and fill the names in double braces; useTradeWords supplies
 * spend, receive, spendName, receiveName and shares for the headings. Names in angle brackets,
 * such as Rate, mark a stretch of text that the caller renders in its own way. Renaming a key, a
 * brace name or a bracket name therefore needs the same change where the text is used.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Heading keys are made of when (INSTANT or SCHEDULED), what (BUY, SELL or CONVERT) and the amount
 * that is named (SPEND, RECEIVE or SHARES); CONVERT has no SHARES form. An instant purchase named
 * by what was spent reads "You bought {{spend}} of {{receiveName}}". The shares text is asked for
 * without its ending, and the count chooses between _one and _other. The toast keys are put
 * together at run time from a prefix and SUCCESS or FAILED, so a search for the whole key does not
 * find their use.
 */
export const tradeSuccessTexts = defineTexts({
  'PTL.SUCCESS.HEADINGS.INSTANT.BUY.SPEND': 'You bought {{spend}} of {{receiveName}}',
  'PTL.SUCCESS.HEADINGS.INSTANT.BUY.RECEIVE': 'You bought {{receive}}',
  'PTL.SUCCESS.HEADINGS.INSTANT.BUY.SHARES': 'You bought {{shares}} of {{receiveName}}',
  'PTL.SUCCESS.HEADINGS.INSTANT.SELL.SPEND': 'You sold {{spend}}',
  'PTL.SUCCESS.HEADINGS.INSTANT.SELL.RECEIVE': 'You sold {{receive}} of {{spendName}}',
  'PTL.SUCCESS.HEADINGS.INSTANT.SELL.SHARES': 'You sold {{shares}} of {{spendName}}',
  'PTL.SUCCESS.HEADINGS.INSTANT.CONVERT.SPEND': 'You converted {{spend}} to {{receiveName}}',
  'PTL.SUCCESS.HEADINGS.INSTANT.CONVERT.RECEIVE': 'You converted {{spendName}} to {{receive}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.BUY.SPEND': 'You’ll buy {{spend}} of {{receiveName}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.BUY.RECEIVE': 'You’ll buy {{receive}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.BUY.SHARES': 'You’ll buy {{shares}} of {{receiveName}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.SELL.SPEND': 'You’ll sell {{spend}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.SELL.RECEIVE': 'You’ll sell {{receive}} of {{spendName}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.SELL.SHARES': 'You’ll sell {{shares}} of {{spendName}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.CONVERT.SPEND': 'You’ll convert {{spend}} to {{receiveName}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.CONVERT.RECEIVE': 'You’ll convert {{spendName}} to {{receive}}',
  'PTL.SUCCESS.SHARES_one': '{{amount}} share',
  'PTL.SUCCESS.SHARES_other': '{{amount}} shares',
  'PTL.SUCCESS.CLOSE_ACTION': 'Close',
  'PTL.SUCCESS.DONE': 'Done',
  'PTL.SUCCESS.CONTINUE': 'Continue',
  'PTL.SUCCESS.NOT_NOW': 'Not now',
  'PTL.SUCCESS.RECURRING_BODY':
    '<Interval>{{interval}}</Interval>, from <StartDate>{{date}}</StartDate>',
  'PTL.SUCCESS.RECURRING_BODY_NOW': '<Interval>{{interval}}</Interval>, starting now',
  'PTL.SUCCESS.CUSTOM_BODY': 'When the price reaches <TargetPrice>{{price}}</TargetPrice>',
  'PTL.SUCCESS.QUEUED_BODY': 'When the market opens',
  'PTL.SUCCESS.AUTO_CONVERT.BODY':
    'With Auto Earn on, USDG pays <Rate>{{apr}} a year</Rate> in rewards',
  'PTL.SUCCESS.LOSS_PROTECTION_BODY': 'This trade is covered by loss protection.',
  'PTL.SUCCESS.SPIN_TO_WIN.TITLE': 'You’ve got a free spin',
  'PTL.SUCCESS.SPIN_TO_WIN.DESCRIPTION': 'Spin for a chance to win up to {{amount}}',
  'PTL.SUCCESS.SPIN_TO_WIN.PLAY': 'Spin now',
  'PTL.SUCCESS.AUTO_EARN.TITLE': 'Let your {{asset}} earn',
  'PTL.SUCCESS.AUTO_EARN.RATE': 'About {{apr}} a year on {{asset}}. Sell any time.',
  'PTL.SUCCESS.AUTO_EARN.BODY': 'Many assets earn while you hold them. Sell them any time.',
  'PTL.SUCCESS.AUTO_EARN.DISCLAIMER': 'Rates can change. Staking carries risk.',
  'PTL.SUCCESS.AUTO_EARN.TURN_ON': 'Turn on Auto Earn',
  'PTL.SUCCESS.AUTO_EARN.IS_ON': 'Auto Earn is on',

  'ENGAGE.PRODUCTS_UP_SELL.AUTO_EARN_UP_SELL.TOAST.SUCCESS': 'Auto Earn is on',
  'ENGAGE.PRODUCTS_UP_SELL.AUTO_EARN_UP_SELL.TOAST.FAILED':
    'We couldn’t turn on Auto Earn. Please try again.',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.SIMPLE.TITLE': 'Make it a habit',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.SIMPLE.BODY':
    'Buying a little every week evens out the price you pay. Stop any time.',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.DCA.TITLE':
    'If you had bought {{amount}} of {{asset}} every week for a year',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.DCA.INVESTED': 'Paid in',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.DCA.VALUE': 'Your {{asset}} today',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.DCA.DISCLAIMER':
    'Based on past {{asset}} prices, before fees. Past performance is no guide to the future.',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.BUTTON': 'Set up a weekly buy',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.TOAST': 'Your order is set',
  'ENGAGE.PRODUCTS_UP_SELL.REFERRALS_UP_SELL.TITLE': 'Bring a friend along',
  'ENGAGE.PRODUCTS_UP_SELL.REFERRALS_UP_SELL.BODY':
    'Share your link, and they can join in minutes.',
  'ENGAGE.PRODUCTS_UP_SELL.REFERRALS_UP_SELL.BODY_REWARD':
    'Get {{amount}} for each friend who joins with your link and trades.',
  'ENGAGE.PRODUCTS_UP_SELL.REFERRALS_UP_SELL.BUTTON.INVITE': 'Invite friends',

  'APP_RATER.TITLE': 'Enjoying {{APP_TITLE}}?',
  'APP_RATER.BODY': 'A rating takes a moment, and helps others find us.',
  'APP_RATER.CTA': 'Rate the app',
  'APP_RATER.THANK_YOU.TITLE': 'Thank you',
  'APP_RATER.THANK_YOU.BODY': 'What you tell us helps to make {{APP_TITLE}} better.',
  'APP_RATER.THANK_YOU.CTA': 'Done',
});

/**
 * The bare t also serves code outside components, as showAutoEarnToast does, while components and
 * hooks take theirs from useTranslation.
 */
export const { t, useTranslation, Trans } = tradeSuccessTexts;
