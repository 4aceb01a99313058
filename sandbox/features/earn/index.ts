import { defineFeature } from '../../core/feature';
import { autoEarnAnswers } from './autoEarn';

export const earn = defineFeature({ answers: autoEarnAnswers });
