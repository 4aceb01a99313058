/*
 * Defines the English texts of the feed and the hook that reads them.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The names in double braces must match the values passed to `t`, such as `count` in the toggle
 * button. The TIME_HEADER keys are put together at run time in `TimeHeader`, so a search for the
 * full key won't find that use.
 */
export const { useTranslation } = defineTexts({
  'GLINT.FOR_YOU': 'For you',
  'GLINT.THIS_MORNING': 'Your daily briefing',
  'GLINT.DISCLAIMER': 'Written by AI, not advice',
  'GLINT.SHOW_MORE': 'Show {{count}} more',
  'GLINT.COLLAPSE': 'Show less',
  'GLINT.PAGE': '{{page}} of {{total}}',
  'GLINT.TIME_HEADER.JUST_NOW': 'Just now',
  'GLINT.TIME_HEADER.TODAY': 'Today',
  'GLINT.TIME_HEADER.OLDER': 'Earlier',
  'GLINT.CTA.BUY': 'Buy {{asset}}',
  'GLINT.CTA.DETAILS': 'View {{asset}}',
  'GLINT.CTA.WATCH': 'Add {{asset}} to watchlist',
  'GLINT.CTA.UNWATCH': 'Remove {{asset}} from watchlist',
  'GLINT.CTA.HISTORY': 'Your {{asset}} trades',
  'GLINT.CTA.RECURRING': 'Buy {{asset}} weekly',
  'GLINT.CTA.CUSTOM_ORDER': 'Set a price target',
  'GLINT.CTA.AUTO_EARN': 'Start earning',
  'GLINT.CTA.DEPOSIT': 'Deposit',
  'GLINT.CTA.MEMBERSHIP': 'See {{APP_TITLE}}+',
  'GLINT.CTA.EXPLORE': 'Explore the markets',
});
