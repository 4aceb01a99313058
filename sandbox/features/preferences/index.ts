/*
 * Joins the general and the communication answers into one feature definition.
 */
import { defineFeature } from '../../core/feature';
import { preferenceAnswers } from './answers';
import { communicationAnswers } from './communication';

export const preferences = defineFeature({
  answers: [...preferenceAnswers, ...communicationAnswers],
});
