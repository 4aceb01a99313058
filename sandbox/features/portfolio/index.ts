import { defineFeature } from '../../core/feature';
import { portfolioAnswers } from './answers';

export const portfolio = defineFeature({ answers: portfolioAnswers });
