/*
 * Holds the English wording for the incentive details screens and makes the translation helpers
 * that are bound to it. Components look a text up by its key and pass in the values that its
 * placeholders need.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * A name in double braces is filled from the value passed under the same name: with an amount of
 * "$50", the trade title reads "Trade for $50". The endings _one and _other are plural forms of
 * one key, picked by count, so a count of 1 gives "You have 1 ticket." and a count of 3 gives "You
 * have 3 tickets." The link tag in the terms marks the words that a component of that name wraps,
 * so tag and component must be renamed together. The same goes for placeholders and the callers
 * that fill them.
 */
export const { t, useTranslation, Trans } = defineTexts({
  'incentives.unsupportedAppVersion.body':
    'This reward needs a newer version of the app. Update it to take part.',
  'incentives.unsupportedAppVersion.button': 'Update the app',
  'incentives.unsupportedAppVersion.title': 'Time for an update',
  'rewardsHub.incentivesDetails.ctaButton.deposit': 'Deposit',
  'rewardsHub.incentivesDetails.ctaButton.optIn.error':
    'We couldn’t sign you up. Please try again.',
  'rewardsHub.incentivesDetails.ctaButton.optIn.label': 'Join',
  'rewardsHub.incentivesDetails.ctaButton.trade': 'Trade',
  'rewardsHub.incentivesDetails.ctaButton.viewLedger': 'View ledger',
  'rewardsHub.incentivesDetails.ctaButton.viewTransactions': 'View transactions',
  'rewardsHub.incentivesDetails.description.title': 'About this reward',
  'rewardsHub.incentivesDetails.instructions.listItem.optIn.subtitle': 'One tap, no cost',
  'rewardsHub.incentivesDetails.instructions.listItem.optIn.title': 'Join',
  'rewardsHub.incentivesDetails.instructions.listItem.reward.subtitle.payoutCompleted':
    'It is in your balance',
  'rewardsHub.incentivesDetails.instructions.listItem.reward.subtitle.payoutScheduled':
    'Paid {{days}} days after you’ve finished',
  'rewardsHub.incentivesDetails.instructions.listItem.reward.title': 'Get your reward',
  'rewardsHub.incentivesDetails.instructions.listItem.trade.subtitle': 'In one trade or in several',
  'rewardsHub.incentivesDetails.instructions.listItem.trade.title': 'Trade for {{amount}}',
  'rewardsHub.incentivesDetails.instructions.title': 'How it works',
  'rewardsHub.incentivesDetails.notification.completed.body':
    'Well done! Your reward is in your balance.',
  'rewardsHub.incentivesDetails.notification.expired.body2': 'This offer has ended.',
  'rewardsHub.incentivesDetails.notification.fraud.body':
    'You can’t take part, because of unusual activity on your account.',
  'rewardsHub.incentivesDetails.notification.pendingPayout.body':
    'All done. Your reward is on its way.',
  'rewardsHub.incentivesDetails.progress.earned': 'Earned so far',
  'rewardsHub.incentivesDetails.progress.tickets_one': 'You have 1 ticket.',
  'rewardsHub.incentivesDetails.progress.tickets_other': 'You have {{count}} tickets.',
  'rewardsHub.incentivesDetails.reward.paidIn': 'Paid in {{asset}}',
  'rewardsHub.incentivesDetails.reward.upTo': 'Up to {{amount}}',
  'rewardsHub.incentivesDetails.terms': '<link>Terms and conditions</link> apply.',
  'rewardsHub.incentivesDetails.title': 'Earn a reward',
  'rewardsHub.readLess': 'Read less',
  'rewardsHub.readMore': 'Read more',
});
