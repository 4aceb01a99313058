/*
 * Defines the English texts of the explore tab by key and exports the hook that looks them up; a
 * placeholder is filled by the caller, so the title Gainers gives 'See all: Gainers'.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const exploreTexts = defineTexts({
  'ACCESSIBILITY.EXPLORE.SEE_ALL_HINT': 'Opens the whole list',
  'ACCESSIBILITY.EXPLORE.SEE_ALL_LABEL': 'See all: {{title}}',
  'EXPLORE.DRAFT': 'DRAFT',
  'EXPLORE.EMPTY.BODY': 'Try another type of asset, or search for the one you want.',
  'EXPLORE.EMPTY.TITLE': 'Nothing to explore here yet',
  'EXPLORE.FAILURE.BODY': 'Prices and trading still work. Try again in a moment.',
  'EXPLORE.FAILURE.TITLE': 'We couldn’t load Explore',
  'EXPLORE.SPOTLIGHT.EMPTY': 'Nothing stands out right now.',
  'EXPLORE.SEARCH': 'Search all assets',
});
export const { useTranslation } = exploreTexts;
