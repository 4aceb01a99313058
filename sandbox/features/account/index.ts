/*
 * Puts the account's answers and situations together as one feature.
 */
import { defineFeature } from '../../core/feature';
import { accountAnswers } from './answers';
import { situations } from './situations';

export const account = defineFeature({
  answers: accountAnswers,
  situations,
});
