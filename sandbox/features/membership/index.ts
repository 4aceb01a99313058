import { defineFeature } from '../../core/feature';

export const membership = defineFeature({});
