import { defineTexts } from '@frontend/monorepo-intl-legacy';

/** Apart from the referral screens’ own, which are many, since the account screen shows these. */
export const bannerTexts = defineTexts({
  'referrer.accountBanner.fixed.body': 'You’re both rewarded when they trade.',
  'referrer.accountBanner.fixed.title': 'Get {{rewardPerUserAmount}} for each friend',
  'referrer.accountBanner.lootbox.body': 'Each friend is a chance to win.',
  'referrer.accountBanner.lootbox.title': 'Win up to {{rewardPerUserAmount}} for each friend',
  'referrer.accountBanner.milestone.body': 'The more they trade, the more you both get.',
  'referrer.accountBanner.milestone.title': 'Get up to {{rewardPerUserAmount}} for each friend',
  'referrer.accountBanner.plain.body': 'You’re both rewarded when they trade.',
  'referrer.accountBanner.plain.title': 'Invite friends, and earn together',
  'referrer.accountBanner.revshare.body': 'Each friend’s trading pays you for {{duration}}.',
  'referrer.accountBanner.revshare.body.plain': 'Each trade they make earns you a share.',
  'referrer.accountBanner.revshare.title': 'Earn up to {{percentage}} of your friends’ fees',
});
