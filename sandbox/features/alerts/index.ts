import { defineFeature } from '../../core/feature';
import { alertAnswers } from './answers';

export const alerts = defineFeature({ answers: alertAnswers });
