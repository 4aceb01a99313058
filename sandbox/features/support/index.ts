import { defineFeature } from '../../core/feature';
import { supportAnswers } from './answers';

export const support = defineFeature({ answers: supportAnswers });
