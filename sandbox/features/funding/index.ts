import { defineFeature } from '../../core/feature';
import { transferAnswers } from './transfers';

export const funding = defineFeature({ answers: transferAnswers });
