/*
 * Supplies the wording of the featured cards, their countdowns and the video controls, and the
 * hook that looks it up by key. Text in double braces, such as {{time}}, is filled in by the
 * caller.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  // A countdown follows it.
  'AIRDROP.TIMER_CARD.TITLE': 'Time left:',
  'AIRDROP.TIMER_CARD.TRADE_STARTED_TITLE': 'Trading counts now, for {{time}} more',
  'EXPLORE.CTA': 'Take a look',
  'EXPLORE.VIDEO.CLOSE': 'Close the video',
  'EXPLORE.VIDEO.FAILED': 'We couldn’t play this video',
  'EXPLORE.VIDEO.FAILED_BODY': 'Check your connection, and try again.',
  'EXPLORE.VIDEO.MUTE': 'Sound off',
  'EXPLORE.VIDEO.PAUSE': 'Pause',
  'EXPLORE.VIDEO.PLAY': 'Play',
  'EXPLORE.VIDEO.REPLAY': 'Play again',
  'EXPLORE.VIDEO.UNMUTE': 'Sound on',
  'EXPLORE.VIDEO.WATCH': 'Watch',
});
