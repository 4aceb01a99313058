/*
 * Joins the answers for reports and for history exports into one feature.
 */
import { defineFeature } from '../../core/feature';
import { reportAnswers, situations } from './answers';
import { exportAnswers } from './historyExports';

export const reports = defineFeature({ answers: [...reportAnswers, ...exportAnswers], situations });
