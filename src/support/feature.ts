import { zendeskMessagingEffects } from '@frontend/support-center-mobile';
import { defineFeature } from '../registry';

export const feature = defineFeature({
  effects: { zendeskMessagingEffects },
});
