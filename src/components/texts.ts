import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const componentTexts = defineTexts({
  'ACCESSIBILITY.NAVBAR.AVATAR_UNREAD_LABEL': 'Account, unread messages from support',
  'ACCESSIBILITY.NAVBAR.BELL_HINT': 'Opens your notifications',
  'ACCESSIBILITY.NAVBAR.BELL_LABEL': 'Notifications',
  'ACCESSIBILITY.NAVBAR.BELL_UNREAD_LABEL': 'Notifications, some unread',
  'ACCOUNT.TITLE': 'Account',
  'ORVAX.ASK': 'Ask Orvax',
  'ORVAX.SEND': 'Send',
  'REGULATORY.GB.RISK_WARNING':
    'Don’t invest unless you’re prepared to lose all the money you invest. This is a high-risk investment and you should not expect to be protected if something goes wrong.',
  'TAB_BAR.BUY': 'Buy',
  'TAB_BAR.EARN': 'Earn',
  'TAB_BAR.EXPLORE': 'Explore',
  'TAB_BAR.HOME': 'Home',
  'TAB_BAR.PORTFOLIO': 'Portfolio',
  'TAB_BAR.SELL': 'Sell',
  'TAB_BAR.TRADE': 'Trade',
});

export const { useTranslation } = componentTexts;
