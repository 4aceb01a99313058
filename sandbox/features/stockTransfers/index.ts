import { defineFeature } from '../../core/feature';

export const stockTransfers = defineFeature({});
