/*
 * Holds the wording of the recent activity block and exports the hook that reads it.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The TIME keys end in the units that getAge returns. DATE has no text here, because
 * useRelativeTime formats the date itself.
 */
export const { useTranslation } = defineTexts({
  'PORTFOLIO.RECENT_ACTIVITY.SEE_ALL': 'See all',
  'PORTFOLIO.RECENT_ACTIVITY.TIME.DAYS_AGO_one': '{{count}} day ago',
  'PORTFOLIO.RECENT_ACTIVITY.TIME.DAYS_AGO_other': '{{count}} days ago',
  'PORTFOLIO.RECENT_ACTIVITY.TIME.HOURS_AGO_one': '{{count}} hour ago',
  'PORTFOLIO.RECENT_ACTIVITY.TIME.HOURS_AGO_other': '{{count}} hours ago',
  'PORTFOLIO.RECENT_ACTIVITY.TIME.JUST_NOW': 'Just now',
  'PORTFOLIO.RECENT_ACTIVITY.TIME.MINUTES_AGO_one': '{{count}} minute ago',
  'PORTFOLIO.RECENT_ACTIVITY.TIME.MINUTES_AGO_other': '{{count}} minutes ago',
  'PORTFOLIO.RECENT_ACTIVITY.TITLE': 'Recent activity',
});
