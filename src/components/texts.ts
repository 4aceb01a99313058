/*
 * Declares the English wordings for navigation, notifications, account and warnings under fixed
 * keys. Components get them through the `useTranslation` that is taken from the result. The lists
 * in `lang` give German, Spanish and French for part of these keys, so a key that changes here has
 * to change there, too.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Exported whole as well, not just its hook. `{{currency}}` in a text is a placeholder, which the
 * caller has to fill by that name.
 */
export const componentTexts = defineTexts({
  'ACCESSIBILITY.NAVBAR.AVATAR_UNREAD_LABEL': 'Account, unread messages from support',
  'ACCESSIBILITY.NAVBAR.BELL_HINT': 'Opens your notifications',
  'ACCESSIBILITY.NAVBAR.BELL_LABEL': 'Notifications',
  'ACCESSIBILITY.NAVBAR.BELL_UNREAD_LABEL': 'Notifications, some unread',
  'ACCOUNT.TITLE': 'Account',
  'BOTTOM_NAVIGATION.ACCOUNT': 'Account',
  'BOTTOM_NAVIGATION.BALANCES': 'Portfolio',
  'BOTTOM_NAVIGATION.BIXO': 'Bixo',
  'BOTTOM_NAVIGATION.EARN': 'Earn',
  'BOTTOM_NAVIGATION.EXPLORE': 'Explore',
  'BOTTOM_NAVIGATION.HOME': 'Home',
  'BOTTOM_NAVIGATION.MORE': 'More',
  'BOTTOM_NAVIGATION.PAY': 'Pay',
  'DOLLARS.ADD': 'Add US dollars',
  'DOLLARS.CONVERT': 'Convert {{currency}} to US dollars',
  'INTRO_SCREEN.DONT_SHOW_AGAIN': 'Don’t show this again',
  'LINK.LATE':
    'We couldn’t load everything this needs yet. As soon as we have it, this goes on by itself.',
  'ORVAX.ASK': 'Ask Orvax',
  'ORVAX.SEND': 'Send',
  'REGULATORY.GB.RISK_WARNING':
    'Don’t invest unless you’re prepared to lose all the money you invest. This is a high-risk investment and you should not expect to be protected if something goes wrong.',
  'SYSTEM_STATUS.SUBTITLE': 'Some services are slower than usual. See what is affected.',
  'SYSTEM_STATUS.TITLE': 'Services are limited',
  'TAB_BAR.BUY': 'Buy',
  'TAB_BAR.SELL': 'Sell',
  'TAB_BAR.TRADE': 'Trade',
});

export const { useTranslation } = componentTexts;
