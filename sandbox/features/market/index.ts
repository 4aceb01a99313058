import { defineFeature } from '../../core/feature';
import { marketAnswers } from './answers';
import { equityAnswers } from './equities';

export const market = defineFeature({ answers: [...marketAnswers, ...equityAnswers] });
