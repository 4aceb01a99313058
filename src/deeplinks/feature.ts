/*
 * Registers the link effects as a feature of the app.
 */
import { defineFeature } from '../registry';
import { linkEffects } from './linkEffects';

export const feature = defineFeature({
  effects: { linkEffects },
});
