/*
 * Holds the English wording of the match screen and binds it to a translation hook and a Trans
 * component. Components ask for a text by its full key and pass values for the names in double
 * braces. Plain texts go through t, while texts with tags need Trans and a component for each tag.
 * Keys are flat strings grouped by the part of the screen, and those ending in acat or stocks word
 * the same message for moved stocks instead of cash or crypto.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Some keys are put together at run time: Title appends titlePaid or titleEstimated to the
 * topSection prefix, so search for the last part too before renaming or removing a key. Names in
 * braces and tags are a contract with the callers. In topSection.title, <0>, <1> and <2> stand for
 * positions in the components array, so a translation may move the tags but has to keep their
 * numbers; {{percent}} arrives formatted, sign included. The text cta.joinFailed is handed to
 * failureText along with the error when joining fails.
 */
export const { useTranslation, Trans } = defineTexts({
  'incentives.depositMatch.topSection.notification.clawedBack':
    'Your deposits stayed below what was matched, so the reward was taken back.',
  'incentives.depositMatch.topSection.notification.clawedBack.acat':
    'The stocks left before the hold had ended, so the reward was taken back.',
  'incentives.depositMatch.topSection.notification.expired': 'This offer has ended.',
  'incentives.depositMatch.topSection.notification.fraud':
    'You can’t take part, because of unusual activity on your account.',
  'incentives.depositMatch.topSection.notification.holdPeriod':
    'Matched deposits have to stay in place until <Bold>{{date}}</Bold>.',
  'incentives.depositMatch.topSection.notification.holdPeriod.acat':
    'Matched stocks have to stay here until <Bold>{{date}}</Bold>.',
  'incentives.depositMatch.topSection.notification.maxedOut':
    'You’ve deposited all that we match. The reward comes once the offer has ended.',

  'rewardsHub.depositMatchDetailsPanel.subtitle':
    'The more all participants deposit together, the more each of you gets. The tier at the end counts for everybody.',
  'rewardsHub.depositMatchDetailsPanel.tierTable.button.close': 'Close',
  'rewardsHub.depositMatchDetailsPanel.tierTable.final': 'Together you had deposited {{amount}}.',
  'rewardsHub.depositMatchDetailsPanel.tierTable.header.rewardPercentage': 'Reward',
  'rewardsHub.depositMatchDetailsPanel.tierTable.header.tiers': 'Tier',
  'rewardsHub.depositMatchDetailsPanel.tierTable.header.totalDeposits': 'Deposits of all',
  'rewardsHub.depositMatchDetailsPanel.tierTable.header.vPlus': 'V+',
  'rewardsHub.depositMatchDetailsPanel.tierTable.rising': 'Until now: {{amount}}.',
  'rewardsHub.depositMatchDetailsPanel.tierTable.tier': 'Tier {{tier}}',
  'rewardsHub.depositMatchDetailsPanel.title': 'How the rate rises',

  'rewardsHub.depositMatchIncentiveDetails.acatsInfoPanel.body.1':
    'Your stocks move as they are: nothing is sold, so there is nothing to tax.',
  'rewardsHub.depositMatchIncentiveDetails.acatsInfoPanel.body.2':
    'What they are worth when they arrive counts for the reward. A transfer takes about five working days, and has to arrive before the offer ends.',
  'rewardsHub.depositMatchIncentiveDetails.acatsInfoPanel.body.3':
    'Your other broker may charge a fee for the transfer.',
  'rewardsHub.depositMatchIncentiveDetails.acatsInfoPanel.cta': 'Got it',
  'rewardsHub.depositMatchIncentiveDetails.acatsInfoPanel.title': 'Moving stocks here',

  'rewardsHub.depositMatchIncentiveDetails.cta.cash': 'Deposit cash',
  'rewardsHub.depositMatchIncentiveDetails.cta.crypto': 'Deposit crypto',
  'rewardsHub.depositMatchIncentiveDetails.cta.join': 'Join',
  'rewardsHub.depositMatchIncentiveDetails.cta.joinFailed':
    'We couldn’t sign you up. Please try again.',
  'rewardsHub.depositMatchIncentiveDetails.cta.moreCash': 'Deposit more cash',
  'rewardsHub.depositMatchIncentiveDetails.cta.moreCrypto': 'Deposit more crypto',
  'rewardsHub.depositMatchIncentiveDetails.cta.transfer': 'Transfer stocks',

  'rewardsHub.depositMatchIncentiveDetails.eligibleMethods.all':
    'Every deposit counts, in cash or in crypto.',
  'rewardsHub.depositMatchIncentiveDetails.eligibleMethods.cta': 'Deposit',
  'rewardsHub.depositMatchIncentiveDetails.eligibleMethods.some':
    'Deposits by these methods count:',
  'rewardsHub.depositMatchIncentiveDetails.eligibleMethods.title': 'What counts as a deposit',

  'rewardsHub.depositMatchIncentiveDetails.gracePeriod.body':
    'Your deposits have fallen below what was matched. You have until {{date}} to make up for it.',
  'rewardsHub.depositMatchIncentiveDetails.gracePeriod.cta': 'Keep my reward',
  'rewardsHub.depositMatchIncentiveDetails.gracePeriod.title': 'Your reward is at risk',
  'rewardsHub.depositMatchIncentiveDetails.gracePeriodPanel.body':
    'Put back what you have withdrawn by {{date}}. Cash and crypto both count, at what they are worth that day.',
  'rewardsHub.depositMatchIncentiveDetails.gracePeriodPanel.body.stocks':
    'The stocks you hold here have fallen below what was matched. Move stocks here by {{date}} to make up for it.',
  'rewardsHub.depositMatchIncentiveDetails.gracePeriodPanel.bodyOver':
    'Your deposits cover what was matched. There is nothing to do.',
  'rewardsHub.depositMatchIncentiveDetails.gracePeriodPanel.cash': 'Deposit cash',
  'rewardsHub.depositMatchIncentiveDetails.gracePeriodPanel.crypto': 'Deposit crypto',
  'rewardsHub.depositMatchIncentiveDetails.gracePeriodPanel.title': 'How to keep your reward',
  'rewardsHub.depositMatchIncentiveDetails.gracePeriodPanel.transfer': 'Transfer stocks',

  'rewardsHub.depositMatchIncentiveDetails.instructions.boost.acat.subtitle':
    'All that arrives before the offer ends counts',
  'rewardsHub.depositMatchIncentiveDetails.instructions.boost.acat.title':
    'Transfer stocks from another broker',
  'rewardsHub.depositMatchIncentiveDetails.instructions.boost.done': '{{amount}} until now',
  'rewardsHub.depositMatchIncentiveDetails.instructions.boost.funding.subtitle':
    'Cash or crypto, less what you withdraw',
  'rewardsHub.depositMatchIncentiveDetails.instructions.boost.funding.title': 'Deposit',
  'rewardsHub.depositMatchIncentiveDetails.instructions.eligible': 'What counts as a deposit',
  'rewardsHub.depositMatchIncentiveDetails.instructions.hold.subtitle': 'Until {{date}}',
  'rewardsHub.depositMatchIncentiveDetails.instructions.hold.title': 'Leave it in place',
  'rewardsHub.depositMatchIncentiveDetails.instructions.join.subtitle': 'One tap, no cost',
  'rewardsHub.depositMatchIncentiveDetails.instructions.join.title': 'Join',
  'rewardsHub.depositMatchIncentiveDetails.instructions.reward.done': 'It is in your balance',
  'rewardsHub.depositMatchIncentiveDetails.instructions.reward.subtitle':
    'Soon after the offer has ended on {{date}}',
  'rewardsHub.depositMatchIncentiveDetails.instructions.reward.title': 'Get your reward',
  'rewardsHub.depositMatchIncentiveDetails.instructions.title': 'How it works',

  'rewardsHub.depositMatchIncentiveDetails.prizeTable.limit': 'The most that we match',
  'rewardsHub.depositMatchIncentiveDetails.prizeTable.most': 'The most at this rate',
  'rewardsHub.depositMatchIncentiveDetails.prizeTable.rate': 'Your rate now',

  'rewardsHub.depositMatchIncentiveDetails.terms.earns':
    'Auto Earn is on, so deposits of eligible assets earn as well.',
  'rewardsHub.depositMatchIncentiveDetails.terms.earnsSome':
    'Auto Earn is on, so some of your coins earn as well.',
  'rewardsHub.depositMatchIncentiveDetails.terms.joining':
    'By joining, you agree to the <link>terms and conditions</link>.',
  'rewardsHub.depositMatchIncentiveDetails.terms.link': '<link>Terms and conditions</link>',

  'rewardsHub.depositMatchIncentiveDetails.topSection.deposited':
    '{{percent}} of the {{amount}} that counts',
  'rewardsHub.depositMatchIncentiveDetails.topSection.disclaimer': 'From {{amount}} on',
  'rewardsHub.depositMatchIncentiveDetails.topSection.rewardedDisclaimer':
    'The reward is in your balance.',
  'rewardsHub.depositMatchIncentiveDetails.topSection.tiers': 'How the rate rises',
  'rewardsHub.depositMatchIncentiveDetails.topSection.title':
    '<0>Get up to </0><1>{{percent}}</1><2> on top of your deposits</2>',
  'rewardsHub.depositMatchIncentiveDetails.topSection.titleEstimated': 'Your reward until now',
  'rewardsHub.depositMatchIncentiveDetails.topSection.titlePaid': 'You’ve got',
  'rewardsHub.depositMatchIncentiveDetails.topSection.titleTakenBack':
    'Your reward of {{amount}} was taken back',
  'rewardsHub.depositMatchIncentiveDetails.topSection.transferInfo': 'What a transfer means',
  'rewardsHub.depositMatchIncentiveDetails.topSection.transferPending':
    'Your stocks are on their way. They count once they have arrived.',
  'rewardsHub.depositMatchIncentiveDetails.topSection.weBoost': 'We add up to',
  'rewardsHub.depositMatchIncentiveDetails.topSection.weBoostVorlanPlus': 'With {{APP_TITLE}}+',
  'rewardsHub.depositMatchIncentiveDetails.topSection.youDeposit': 'You deposit',
});
