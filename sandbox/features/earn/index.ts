import { defineFeature } from '../../core/feature';

export const earn = defineFeature({});
