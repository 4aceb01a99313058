import { defineFeature } from '../../core/feature';

export const recordings = defineFeature({});
