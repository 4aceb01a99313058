/*
 * Defines a sandbox feature whose definition is left empty.
 */
import { defineFeature } from '../../core/feature';

export const fundingProviders = defineFeature({});
