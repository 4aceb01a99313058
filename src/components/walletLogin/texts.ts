/*
 * Holds the texts of the code screen and of the toast for a failed sending, and makes the
 * useTranslation hook that both read them with. WRONG_CODE and NOT_CHECKED are looked up by a key
 * put together from the failure, so a search for the full key doesn't lead to the screen.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'EARN.HYBRID.OTP.NOT_CHECKED':
    'We couldn’t check that code. Look at your connection, and enter it again.',
  'EARN.HYBRID.OTP.RESEND': 'Send a new code',
  'EARN.HYBRID.OTP.RESEND_IN': 'Send a new code in {{seconds}} s',
  'EARN.HYBRID.OTP.SEND_OTP_FAIL.INSTRUCTION': 'Try again in a moment.',
  'EARN.HYBRID.OTP.SEND_OTP_FAIL.TITLE': 'We couldn’t send the code',
  'EARN.HYBRID.OTP.TITLE': 'Open your wallet',
  'EARN.HYBRID.OTP.WRONG_CODE': 'That code isn’t right. Check it, or ask for a new one.',
});
