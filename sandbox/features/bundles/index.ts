import { defineFeature } from '../../core/feature';
import { bundleAnswers } from './answers';

export const bundles = defineFeature({ answers: bundleAnswers });
