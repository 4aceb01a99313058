/*
 * Registers the feature, which consists of the verdict route alone.
 */
import { defineFeature } from '../../core/feature';
import { addVerdictRoute } from './inquiries';

export const identityService = defineFeature({ routes: addVerdictRoute });
