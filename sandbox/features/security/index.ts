import { defineFeature } from '../../core/feature';

export const security = defineFeature({});
