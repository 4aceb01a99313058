/*
 * Defines a feature with an empty definition, so it brings no answers.
 */
import { defineFeature } from '../../core/feature';

export const explore = defineFeature({});
