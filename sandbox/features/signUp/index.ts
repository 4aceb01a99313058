import { defineFeature } from '../../core/feature';

export const signUp = defineFeature({});
