/*
 * Registers a feature with an empty definition, which adds nothing.
 */
import { defineFeature } from '../registry';

export const feature = defineFeature({});
