/*
 * English texts of the socket log, kept apart from those of the beta sheet.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'BETA_TESTING.SOCKETS.CLEAR': 'Clear',
  'BETA_TESTING.SOCKETS.EMPTY': 'No messages yet',
  'BETA_TESTING.SOCKETS.TITLE': 'Socket messages',
});
