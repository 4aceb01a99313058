import { defineFeature } from '../../core/feature';
import { tradeAnswers } from './answers';

export const trade = defineFeature({ answers: tradeAnswers });
