/*
 * Holds the English wording of the legacy deposit match screen and hands out a translation hook
 * and a Trans component made from it. Components look the texts up by key and supply values for
 * the places in double braces, such as an amount, a date or a percentage. Some keys are put
 * together from parts at the call, so a key that can't be found as one string may still be in use.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Keys and tags are a contract with the callers. Footer joins a prefix, "deposit" or
 * "depositMore", and "cta.cash" or "cta.crypto", which makes the first four keys; renaming one of
 * them means changing that code as well. The Text and Link tags in the disclaimer have to match
 * the names in the components that Footer gives to Trans.
 */
export const legacyTexts = defineTexts({
  'rewardsHub.depositMatchIncentiveDetails.instructions.listItem.deposit.cta.cash': 'Deposit cash',
  'rewardsHub.depositMatchIncentiveDetails.instructions.listItem.deposit.cta.crypto':
    'Deposit crypto',
  'rewardsHub.depositMatchIncentiveDetails.instructions.listItem.depositMore.cta.cash':
    'Deposit more cash',
  'rewardsHub.depositMatchIncentiveDetails.instructions.listItem.depositMore.cta.crypto':
    'Deposit more crypto',
  'rewardsHub.depositMatchIncentiveDetails.legacy.currentRate': 'Your rate now',
  'rewardsHub.depositMatchIncentiveDetails.legacy.deposited': 'Your deposits',
  'rewardsHub.depositMatchIncentiveDetails.legacy.howItWorks': 'How it works',
  'rewardsHub.depositMatchIncentiveDetails.legacy.nextRate': 'If more people deposit',
  'rewardsHub.depositMatchIncentiveDetails.legacy.notice.clawedBack':
    'Your deposits stayed below what was matched, so the reward was taken back.',
  'rewardsHub.depositMatchIncentiveDetails.legacy.notice.completed': 'Your reward has been paid.',
  'rewardsHub.depositMatchIncentiveDetails.legacy.notice.expired': 'This offer has ended.',
  'rewardsHub.depositMatchIncentiveDetails.legacy.notice.ineligible':
    'You can’t take part, because of unusual activity on your account.',
  'rewardsHub.depositMatchIncentiveDetails.legacy.notice.pendingPayout':
    'All done. Your reward is on its way.',
  'rewardsHub.depositMatchIncentiveDetails.legacy.paid': 'Paid to you',
  'rewardsHub.depositMatchIncentiveDetails.legacy.step.deposit.subtitle': 'From {{amount}} on',
  'rewardsHub.depositMatchIncentiveDetails.legacy.step.deposit.title': 'Deposit cash or crypto',
  'rewardsHub.depositMatchIncentiveDetails.legacy.step.end.subtitle': 'On {{date}}',
  'rewardsHub.depositMatchIncentiveDetails.legacy.step.end.title': 'The offer ends',
  'rewardsHub.depositMatchIncentiveDetails.legacy.step.granted.subtitle':
    'It grows with your deposits',
  'rewardsHub.depositMatchIncentiveDetails.legacy.step.granted.title': 'Earn a reward',
  'rewardsHub.depositMatchIncentiveDetails.legacy.step.paid.subtitle':
    'Yours for good if your deposits stay until {{date}}',
  'rewardsHub.depositMatchIncentiveDetails.legacy.step.paid.title': 'Get your reward',
  'rewardsHub.depositMatchIncentiveDetails.legacy.takenBack': 'Taken back',
  'rewardsHub.depositMatchIncentiveDetails.legacy.title':
    'Get up to {{percent}} on top of your deposits',
  'rewardsHub.incentivesDetails.ctaButton.optIn.label.depositMatch': 'Join',
  'rewardsHub.incentivesDetails.termsAndConditions': 'Terms and conditions',
  'rewardsHub.incentivesDetails.termsAndConditions.disclaimer':
    '<Text>By joining, you agree to the </Text><Link>terms and conditions</Link>.',
});

/**
 * Both come from the same definition, so a key means the same text in Trans as in t.
 */
export const { useTranslation, Trans } = legacyTexts;
