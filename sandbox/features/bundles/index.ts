import { defineFeature } from '../../core/feature';
import { bundleAnswers } from './answers';
import { blacklistAnswers } from './blacklist';

export const bundles = defineFeature({ answers: [...bundleAnswers, ...blacklistAnswers] });
