/*
 * Holds the English wording for changing the take-profit and stop-loss of an open position, and
 * hands out a translator and a hook bound to these keys.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Names in double braces are filled in by the caller, so they must be spelled alike on both sides.
 * The failure texts differ by what holds afterwards: FAILED says that the earlier limits stand,
 * UNKNOWN leaves it open, and PARTLY says that the stop-loss alone has changed.
 */
export const { t, useTranslation } = defineTexts({
  'FUTURES.LIMITS.TITLE': 'Closing automatically',
  'FUTURES.LIMITS.HOW_IT_WORKS': 'How it works',
  'FUTURES.LIMITS.LEVERAGE': '{{leverage}}× leverage',
  'FUTURES.LIMITS.TAKE_PROFIT': 'Take-profit',
  'FUTURES.LIMITS.STOP_LOSS': 'Stop-loss',
  'FUTURES.LIMITS.NONE': 'None',
  'FUTURES.LIMITS.NO_TAKE_PROFIT': 'No take-profit',
  'FUTURES.LIMITS.AT_PRICE': '{{move}} at {{price}}',
  'FUTURES.LIMITS.NEAREST': 'Nearest',
  'FUTURES.LIMITS.WIDEST': 'Widest',
  'FUTURES.LIMITS.SAVE': 'Save',
  'FUTURES.LIMITS.SAVED': 'Your limits have changed',
  'FUTURES.LIMITS.FAILED': 'We couldn’t change your limits. The earlier ones hold.',
  'FUTURES.LIMITS.UNKNOWN':
    'We can’t tell yet whether your limits have changed. Check your position, then try again.',
  'FUTURES.LIMITS.PARTLY':
    'Your stop-loss has changed, but the take-profit couldn’t be. Please try again.',
  'FUTURES.LIMITS.PASSED':
    'The price has passed one of these limits in the meantime. Please choose again.',
  'FUTURES.LIMITS.GONE': 'This position has ended already.',
  'FUTURES.LIMITS.NO_PRICE': 'There is no current price, so limits can’t be changed right now.',
});
