/*
 * Registers the alert answers, with fireReachedAlerts as their job.
 */
import { defineFeature } from '../../core/feature';
import { fireReachedAlerts } from './alerts';
import { alertAnswers } from './answers';

export const alerts = defineFeature({ answers: alertAnswers, jobs: [fireReachedAlerts] });
