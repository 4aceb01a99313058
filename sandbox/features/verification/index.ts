import { defineFeature } from '../../core/feature';

export const verification = defineFeature({});
