import { defineFeature } from '../../core/feature';

export const futures = defineFeature({});
