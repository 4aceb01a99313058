import { defineFeature } from '../registry';
import { forgetConversations$ } from './runtime/sessionStorage';

export const feature = defineFeature({
  effects: { orvaxEffects: [forgetConversations$] },
});
