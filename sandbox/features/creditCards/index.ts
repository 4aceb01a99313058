import { defineFeature } from '../../core/feature';
import { creditCardAnswers } from './answers';

export const creditCards = defineFeature({ answers: creditCardAnswers });
