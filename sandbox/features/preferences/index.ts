import { defineFeature } from '../../core/feature';
import { preferenceAnswers } from './answers';

export const preferences = defineFeature({ answers: preferenceAnswers });
