import { defineFeature } from '../registry';
import { flags } from './flags';
import { forgetConversations$ } from './runtime/sessionStorage';

export const feature = defineFeature({
  flags,
  effects: { orvaxEffects: [forgetConversations$] },
});
