/*
 * Holds the close button's label, which includes the card's title.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({ 'DISCOVERABILITY_CARD.CLOSE': 'Hide “{{title}}”' });
