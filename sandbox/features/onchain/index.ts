import { defineFeature } from '../../core/feature';

export const onchain = defineFeature({});
