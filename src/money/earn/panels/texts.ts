/*
 * Holds the wording of the earn panels and hands out a translation hook bound to it. Components
 * ask for a text by key and pass the values for its placeholders, such as asset, rate, count or
 * amount. A placeholder's name is therefore a contract with the caller: renamed on one side alone,
 * the value no longer reaches the text.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The keys under EARN.REWARDS.CATEGORY end in a category name that the rewards panels append at
 * run time, so a search for a whole key finds no use there. The texts ending in _one and _other
 * take the same rate and count and differ in the noun alone. AUTOEARN.HOME.TITLE is also defined
 * in the texts of the search, so a new wording belongs in both.
 */
export const panelTexts = defineTexts({
  'AUTOEARN.HOME.TITLE': 'Auto Earn',
  'AUTOEARN.PANEL.ALL_ASSETS': 'What earns opt-in rewards',
  'AUTOEARN.PANEL.BODY':
    'While it is on, eligible balances earn by themselves. You can trade or withdraw them at any time.',
  'AUTOEARN.PANEL.SETTINGS': 'Auto Earn settings',
  'AUTOEARN.PANEL.STATE.OFF': 'Off: your balances don’t earn yet',
  'AUTOEARN.PANEL.STATE.ON': 'On for everything you can earn on',
  'AUTOEARN.PANEL.STATE.PARTLY': 'On for a part of what you can earn on',
  'AUTOEARN.PANEL.TURN_ON': 'Turn on Auto Earn',
  'AUTOEARN.PANEL.UP_TO': 'Opt-in rewards of up to {{rate}} a year',
  'AUTOEARN.PANEL.UP_TO_AND_MORE_one':
    'Opt-in rewards of up to {{rate}} a year, also on {{count}} more asset',
  'AUTOEARN.PANEL.UP_TO_AND_MORE_other':
    'Opt-in rewards of up to {{rate}} a year, also on {{count}} more assets',
  'AUTOEARN.REWARDS.LIFTIME_EARNINGS_LABEL': 'Lifetime rewards',
  'EARN.ASSET_LIFETIME_REWARDS.INFO_BODY':
    'All rewards that your {{asset}} has earned so far. Each counts at its value when it was paid.',
  'EARN.ASSET_LIFETIME_REWARDS.INFO_TITLE': 'Lifetime rewards on {{asset}}',
  'EARN.ASSET_UTILIZED.INFO_BODY':
    'A part of your {{asset}} is in use to generate rewards. You can still trade or withdraw all of it.',
  'EARN.ASSET_UTILIZED.LEARN_MORE': 'How opt-in rewards work',
  'EARN.COMMON.GOT_IT_CTA': 'Got it',
  'EARN.HOME.EARN_BALANCE_PANEL.DESCRIPTION':
    'What earns rewards for you right now, at today’s prices. It is part of your portfolio’s total value.',
  'EARN.HOME.EARN_BALANCE_PANEL.TITLE': 'Your earn balance',
  'EARN.HOME.LAST_30_DAYS_REWARDS.DISCLAIMER':
    'Rewards of the payout periods that began in the last 30 days.',
  'EARN.HOME.LAST_30_DAYS_REWARDS.TITLE': 'Rewards in the last 30 days',
  'EARN.HOME.LIFETIME_REWARDS.DISCLAIMER':
    'Each reward counts at its value when it was paid. Past rewards don’t predict future ones.',
  'EARN.HOMEV2.AUTO_EARN_INFO_SHEET.BODY':
    'With Auto Earn, eligible balances earn rewards by themselves. Nothing is locked: you can trade or withdraw at any time.',
  'EARN.HOMEV2.AUTO_EARN_INFO_SHEET.TITLE': 'How Auto Earn works',
  'EARN.PAYOUT_INFO.FREQUENCY.LIST1': 'Auto Earn pays once a week.',
  'EARN.PAYOUT_INFO.FREQUENCY.LIST2':
    'Staking and vaults pay as often as their strategy says. You see that before you allocate.',
  'EARN.PAYOUT_INFO.TITLE': 'When you are paid',
  'EARN.REWARDS.CATEGORY.bonded': 'Staking',
  'EARN.REWARDS.CATEGORY.flex': 'Auto Earn',
  'EARN.REWARDS.CATEGORY.hybrid': 'On-chain vaults',
  'EARN.REWARDS.LAST_30_DAYS': '{{amount}} in the last 30 days',
});
export const { useTranslation } = panelTexts;
