import { defineFeature } from '../../core/feature';
import { allocationsAnswer } from './allocations';
import { autoEarnAnswers } from './autoEarn';

export const earn = defineFeature({ answers: [...autoEarnAnswers, allocationsAnswer] });
