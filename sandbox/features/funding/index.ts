import { defineFeature } from '../../core/feature';

export const funding = defineFeature({});
