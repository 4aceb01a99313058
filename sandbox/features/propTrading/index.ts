import { defineFeature } from '../../core/feature';

export const propTrading = defineFeature({});
