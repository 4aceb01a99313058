/*
 * Defines a feature without any answers, jobs, flags or situations.
 */
import { defineFeature } from '../../core/feature';

export const assistant = defineFeature({});
