import { defineFeature } from '../../core/feature';
import { loanAnswers } from './answers';
import { situations } from './situations';

export const loans = defineFeature({ answers: loanAnswers, situations });
