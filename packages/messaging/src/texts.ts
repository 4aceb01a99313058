import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'messaging.connectivityStatus.offline': 'You’re offline',
  'messaging.connectivityStatus.connecting': 'Connecting…',
  'messaging.connectivityStatus.connected': 'Back online',
});
