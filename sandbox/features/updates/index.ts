import { defineFeature } from '../../core/feature';

export const updates = defineFeature({});
