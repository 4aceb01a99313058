/*
 * Makes a feature of the feed's answers.
 */
import { defineFeature } from '../../core/feature';
import { feedAnswers } from './answers';

export const feed = defineFeature({ answers: feedAnswers });
