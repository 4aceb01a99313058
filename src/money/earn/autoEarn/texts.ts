/*
 * Holds the English wording of Auto Earn and gives out the hook that looks it up by key. The keys
 * are grouped by where the words appear: programmes, settings and their nudge, the pause sheet,
 * activation, the opt-in screen, the details sheet and the success sheet. Part of a key can come
 * from data. The middle of the programme keys matches the key field in PROGRAMS, such as
 * OPT_IN_REWARDS, and the pause titles end in the value of a reward type, such as opt_in_rewards.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * A new programme needs its words under both spellings: a title and a body under its upper-case
 * key, and a pause title under its type. The names in double braces are filled in by whoever asks
 * for the text, so renaming one here means renaming it there. For assets and rate, usePrograms
 * supplies finished strings: the asset codes are already joined with commas, and the rate is
 * already formatted as a percentage.
 */
export const { useTranslation } = defineTexts({
  'AUTOEARN.PROGRAM.STAKING.TITLE': 'Staking rewards',
  'AUTOEARN.PROGRAM.STAKING.BODY':
    'Part of your coins helps to run their networks. You can still trade and withdraw them.',
  'AUTOEARN.PROGRAM.OPT_IN_REWARDS.TITLE': 'Opt-in rewards',
  'AUTOEARN.PROGRAM.OPT_IN_REWARDS.BODY':
    'We may use your coins to earn on them, and share what they bring.',
  'AUTOEARN.PROGRAM.BASE_REWARDS.TITLE': 'USDG rewards',
  'AUTOEARN.PROGRAM.BASE_REWARDS.BODY': 'Paid for holding USDG, with nothing for you to do.',
  'AUTOEARN.PROGRAM.EARNS_ON': 'Earns on {{assets}}',
  'AUTOEARN.PROGRAM.UP_TO': 'Up to {{rate}}',

  'AUTOEARN.SETTINGS.TITLE': 'Auto Earn',
  'AUTOEARN.SETTINGS.BODY':
    'While a programme is on, its assets earn by themselves. Switch it off at any time; what it has earned is still paid.',
  'AUTOEARN.SETTINGS.UNAVAILABLE_TITLE': 'Not available to you',
  'AUTOEARN.SETTINGS.UNAVAILABLE_BODY': 'Auto Earn isn’t offered where you live yet.',
  'AUTOEARN.SETTINGS.LEARN_MORE': 'Learn more',
  'AUTOEARN.SETTINGS.DISCLAIMER':
    'Rates change, and rewards are not guaranteed. What earns can lose value.',
  'AUTOEARN.SETTINGS.HOW_IT_WORKS': 'See how it works',
  'AUTOEARN.SETTINGS.WALLETS': 'Vault wallets',
  'AUTOEARN.NUDGE.TITLE': 'Opt-in rewards are paused',
  'AUTOEARN.NUDGE.BODY': 'Your coins earn nothing from them until you switch them on again.',
  'AUTOEARN.NUDGE.RESUME': 'Switch on',

  'AUTOEARN.PAUSE.TITLE.staking': 'Pause staking rewards?',
  'AUTOEARN.PAUSE.TITLE.opt_in_rewards': 'Pause opt-in rewards?',
  'AUTOEARN.PAUSE.TITLE.base_rewards': 'Pause USDG rewards?',
  'AUTOEARN.PAUSE.BODY':
    'Nothing new is earned while they are paused. What you have earned until now is paid on the next payday.',
  'AUTOEARN.PAUSE.CONFIRM': 'Pause',
  'AUTOEARN.PAUSE.KEEP': 'Keep earning',
  'AUTOEARN.PAUSE.DONE': 'The rewards are paused.',
  'AUTOEARN.PAUSE.FAILED': 'We couldn’t pause them. They are still on.',

  'AUTOEARN.PROGRAMS_ACTIVATION.TITLE': 'Choose what earns',
  'AUTOEARN.PROGRAMS_ACTIVATION.BODY': 'You can change this at any time.',
  'AUTOEARN.PROGRAMS_ACTIVATION.BUTTONS.SKIP': 'Not now',
  'AUTOEARN.PROGRAMS_ACTIVATION.BUTTONS.ENABLE': 'Turn on',
  'AUTOEARN.PROGRAMS_ACTIVATION.FAILED': 'That didn’t work. Please try again.',
  'AUTOEARN.PROGRAMS_ACTIVATION.ALL_ON': 'All programmes are on already.',

  'AUTOEARN.OPT_IN.TITLE': 'Let your coins earn',
  'AUTOEARN.OPT_IN.BODY':
    'Auto Earn pays rewards on many coins while you hold them. Nothing is locked: trade and withdraw as always.',
  'AUTOEARN.OPT_IN.ASSET_BODY':
    'Auto Earn pays rewards on your {{asset}}. Nothing is locked: trade and withdraw as always.',
  'AUTOEARN.OPT_IN.POINT.WEEKLY': 'Paid every week',
  'AUTOEARN.OPT_IN.POINT.FREE': 'Yours to use at any time',
  'AUTOEARN.OPT_IN.POINT.PAUSE': 'Paused with one tap',
  'AUTOEARN.OPT_IN.ENABLE': 'Turn on Auto Earn',
  'AUTOEARN.OPT_IN.CHOOSE': 'Choose programmes',
  'AUTOEARN.OPT_IN.LATER': 'Not now',
  'AUTOEARN.DETAILS.TITLE': 'Programmes',
  'AUTOEARN.DETAILS.SAVE': 'Save',

  'AUTOEARN.OPT_IN_SUCCESS.TITLE': 'Auto Earn is on',
  'AUTOEARN.OPT_IN_SUCCESS.SUBTITLE':
    'Eligible assets now bring rewards every week while you hold them.',
  'AUTOEARN.OPT_IN_SUCCESS.CTA': 'Great',
});
