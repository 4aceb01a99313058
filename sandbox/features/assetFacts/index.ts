/*
 * Joins corporate actions, fundamentals, the flags for delistings and the situations that announce
 * them into one feature.
 */
import { defineFeature } from '../../core/feature';
import { corporateActionsAnswer } from './corporateActions';
import { delistingFlags } from './delistings';
import { fundamentalsAnswer } from './fundamentals';
import { situations } from './situations';

export const assetFacts = defineFeature({
  answers: [corporateActionsAnswer, fundamentalsAnswer],
  flags: delistingFlags,
  situations,
});
