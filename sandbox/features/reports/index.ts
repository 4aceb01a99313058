import { defineFeature } from '../../core/feature';
import { reportAnswers } from './answers';

export const reports = defineFeature({ answers: reportAnswers });
