/*
 * Holds the English wording for the referee's screen and for the panels on deposits that count, on
 * an ended invitation and on a step that this app doesn't offer. defineTexts turns the table into
 * a useTranslation hook bound to these keys, and that hook is all that leaves the module.
 * Components ask for a text by its key and pass values for the names in double braces, so 'Get
 * {{amount}}' with "$25" reads "Get $25".
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Keys and the names in braces are a contract with the callers: renaming either means changing
 * both sides. Some texts have a form without a placeholder for when there is no amount to name,
 * such as header.title.plain and regular.body.revshare. Endings aren't uniform:
 * refereePlanExpired.regular.body has a plain form beside .pay, .pro and .revshare, but none for
 * .consumer, while regular.button has .consumer, .pay and .pro and no plain form. Code that builds
 * a key from an ending has to allow for that.
 */
export const { useTranslation } = defineTexts({
  'refereeScreen.completed.body': 'You’ve done it all. Your reward is in your balance.',
  'refereeScreen.completed.title': 'You got {{amount}}',
  'refereeScreen.countdown.days': 'Days',
  'refereeScreen.countdown.hours': 'Hours',
  'refereeScreen.countdown.label': 'Time left for your reward',
  'refereeScreen.countdown.minutes': 'Minutes',
  'refereeScreen.error.body':
    'We couldn’t find your welcome reward. If a friend has invited you, please try again.',
  'refereeScreen.expired.body': 'The time for this reward is over.',
  'refereeScreen.expired.title': 'Your invitation has ended',
  'refereeScreen.fundingMethods': 'See which deposits count',
  'refereeScreen.header.body': 'A friend invited you. Finish these steps in time, and it’s yours.',
  'refereeScreen.header.title': 'Get {{amount}}',
  'refereeScreen.header.title.dynamic': 'Win {{amount}}',
  'refereeScreen.header.title.plain': 'Welcome, a friend invited you',
  'refereeScreen.milestones.progress.body':
    'You can get {{rewardMaxAmount}} in all, paid in {{rewardAssetTo}}.',
  'refereeScreen.milestones.progress.title': 'Your reward so far',
  'refereeScreen.referralsPromotion.body': 'Invite friends of your own, and earn with each.',
  'refereeScreen.referralsPromotion.body.amount': 'Get {{amount}} for each friend you invite.',
  'refereeScreen.referralsPromotion.buttons.invite': 'Invite',
  'refereeScreen.referralsPromotion.buttons.seeDetails': 'See details',
  'refereeScreen.referralsPromotion.title': 'Have friends too?',
  'refereeScreen.title': 'Your welcome reward',

  'refereeEligibleFundingMethods.body': 'Money that arrives in one of these ways counts.',
  'refereeEligibleFundingMethods.empty': 'Every way to deposit counts.',
  'refereeEligibleFundingMethods.title': 'Deposits that count',

  'refereePlanExpired.noPlansAvailable.body': 'The time for your welcome reward is over.',
  'refereePlanExpired.noPlansAvailable.button.consumer': 'Got it',
  'refereePlanExpired.noPlansAvailable.button.pay': 'Done',
  'refereePlanExpired.noPlansAvailable.button.pro': 'Done',
  'refereePlanExpired.noPlansAvailable.title': 'Your invitation has ended',
  'refereePlanExpired.notVerified.body':
    'The time for your welcome reward is over. Verify your account to get further ones.',
  'refereePlanExpired.notVerified.buttons.done': 'Not now',
  'refereePlanExpired.notVerified.buttons.verify': 'Verify account',
  'refereePlanExpired.notVerified.title': 'Your invitation has ended',
  'refereePlanExpired.regular.body':
    'You can still earn up to {{rewardAmount}} by inviting friends yourself.',
  'refereePlanExpired.regular.body.pay': 'Invite your own friends and earn up to {{rewardAmount}}.',
  'refereePlanExpired.regular.body.pro':
    'Earn up to {{rewardAmount}} with invitations of your own.',
  'refereePlanExpired.regular.body.revshare': 'You can still earn by inviting friends yourself.',
  'refereePlanExpired.regular.button.consumer': 'Got it',
  'refereePlanExpired.regular.button.pay': 'Done',
  'refereePlanExpired.regular.button.pro': 'Done',
  'refereePlanExpired.regular.title': 'Your invitation has ended',

  'refereeStepNotAvailablePanel.body':
    'This step is taken in another of our apps. Sign in there with the same account.',
  'refereeStepNotAvailablePanel.buttons.ok': 'OK',
  'refereeStepNotAvailablePanel.buttons.ok.consumer': 'Got it',
  'refereeStepNotAvailablePanel.title': 'Not in this app',
});
