/*
 * Defines the wording of the selection screen; the limit is passed as count.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'ORVAX_CHAT.ASSET_SELECTION.DONE': 'Done',
  'ORVAX_CHAT.ASSET_SELECTION.TITLE': 'Choose assets',
  'ORVAX_CHAT.ASSET_SELECTION.TOO_MANY': 'You can choose up to {{count}} assets.',
});
