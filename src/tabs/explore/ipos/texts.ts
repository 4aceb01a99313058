/*
 * Holds the wording of the coming listings, and gives out the lookup hook together with a check
 * for whether a key exists.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The plural endings are chosen by count: 1 gives 'in a day', 3 gives 'in 3 days'. A new status
 * needs its STATUS_ key here to get a badge.
 */
export const ipoTexts = defineTexts({
  'EXPLORE.IPO.DAYS_one': 'in a day',
  'EXPLORE.IPO.DAYS_other': 'in {{count}} days',
  'EXPLORE.IPO.DETAILS': 'Details',
  'EXPLORE.IPO.EMPTY': 'No company is about to be listed right now.',
  'EXPLORE.IPO.EXPECTED': 'Expected {{date}}, {{days}}',
  'EXPLORE.IPO.PRICE': '{{range}} a share',
  'EXPLORE.IPO.PROSPECTUS': 'Prospectus',
  'EXPLORE.IPO.PROSPECTUS_OF': 'Prospectus of {{company}}',
  'EXPLORE.IPO.SHARE': 'Share',
  'EXPLORE.IPO.SHARE_OF': 'Share {{company}}',
  'EXPLORE.IPO.STATUS_awaiting_listing': 'Listing soon',
  'EXPLORE.IPO.STATUS_cancel_only': 'Orders closed',
  'EXPLORE.IPO.STATUS_closed': 'Closed',
  'EXPLORE.IPO.STATUS_open': 'Orders open',
  'EXPLORE.IPO.TODAY': 'today',
  'EXPLORE.SECTIONS.UPCOMING_IPOS.TITLE': 'Coming to the market',
});
export const { useTranslation, hasText } = ipoTexts;
