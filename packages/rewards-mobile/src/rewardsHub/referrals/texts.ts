/*
 * Defines the English texts of the referral cards and exports the `useTranslation` hook bound to
 * them. Names in double braces are filled in by the caller, and tags such as `<Color>` mark the
 * part of a sentence that is to be styled.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The endings `_one` and `_other` are plural forms of one text, so a count of 3 reads “3 steps to
 * go.” Placeholders and tags must keep their names when a text changes, since callers supply
 * values by name.
 */
export const { useTranslation } = defineTexts({
  'rewardsHub.referrals.buttons.invite': 'Invite',
  'rewardsHub.referrals.buttons.seeDetails': 'See details',
  'rewardsHub.referrals.referee.body_one': 'One step to go.',
  'rewardsHub.referrals.referee.body_other': '{{count}} steps to go.',
  'rewardsHub.referrals.referee.title': 'Get your welcome reward',
  'rewardsHub.referrals.referee.title.amount': 'Get <Positive>{{amount}}</Positive>',
  'rewardsHub.referrals.referee.title.dynamic': 'Win <Positive>{{amount}}</Positive>',
  'rewardsHub.referrals.referee.title.revshare': 'A part of your fees comes back to you',
  'rewardsHub.referrals.referrer.body': 'You’re both paid once they’re set up and trade.',
  'rewardsHub.referrals.referrer.body.earned':
    'You’ve earned <Color>{{amount}}</Color> so far. Who’s next?',
  'rewardsHub.referrals.referrer.noPlans.body': 'Once there are any, you’ll find them here.',
  'rewardsHub.referrals.referrer.noPlans.title': 'No invitations where you live yet',
  'rewardsHub.referrals.referrer.title': 'Invite friends, and earn together',
  'rewardsHub.referrals.referrer.title.amount': 'Get <Color>{{amount}}</Color> for each friend',
  'rewardsHub.referrals.referrer.title.dynamic': 'Win <Color>{{amount}}</Color> for each friend',
  'rewardsHub.referrals.referrer.title.revshare':
    'Earn up to <Color>{{percentage}}</Color> of your friends’ fees',
  'rewardsHub.referrals.specialEvent.endsIn': 'Ends in {{time}}',
  'rewardsHub.referrals.specialEvent.endsOn': 'Ends on {{date}}',
});
