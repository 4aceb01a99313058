/*
 * Defines the texts of the referee's plan and passes the shared referralTexts along with them.
 * Names in double braces are filled from the values given to t. The _one and _other endings are
 * picked by count: 1 gives "One day left", 5 gives "5 days left".
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { referralTexts } from '../../texts';

/**
 * The tabs keys are put together from tab ids at run time, so a search for the full key finds no
 * use. The duration differs by text: details gets a bare number and adds "days" itself, while the
 * subtitle gets one already formatted.
 */
export const { useTranslation } = defineTexts(
  {
    'refereeScreen.revShare.consumer.body':
      'A part of each fee comes back to you, and is paid out every week.',
    'refereeScreen.revShare.consumer.notification.body':
      'You get the most back for trades in {{APP_PRO_TITLE}}.',
    'refereeScreen.revShare.consumer.notification.cta': 'Open the app',
    'refereeScreen.revShare.daysLeft_one': 'One day left',
    'refereeScreen.revShare.daysLeft_other': '{{count}} days left',
    'refereeScreen.revShare.details.howItWorks.earn': 'Fees come back to you for {{duration}} days',
    'refereeScreen.revShare.details.howItWorks.earn.noExpiry': 'Fees come back to you for good',
    'refereeScreen.revShare.details.howItWorks.higherRates': 'More comes back on tokenized stocks',
    'refereeScreen.revShare.details.howItWorks.title': 'How it works',
    'refereeScreen.revShare.details.howItWorks.unlimitedEarnings':
      'No limit to what you get, paid in {{asset}}',
    'refereeScreen.revShare.subtitle':
      'Get up to {{percentage}} of your fees back for {{duration}}',
    'refereeScreen.revShare.subtitle.noExpiry': 'Get up to {{percentage}} of your fees back',
    'refereeScreen.revShare.subtitle.plain': 'A part of your fees comes back to you',
    'refereeScreen.revShare.tabs.cashback': 'Cashback',
    'refereeScreen.revShare.tabs.details': 'Details',
  },
  referralTexts,
);
