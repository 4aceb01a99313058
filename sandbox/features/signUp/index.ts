/*
 * Joins the answers for activating an account and setting its residence into one feature.
 */
import { defineFeature } from '../../core/feature';
import { activationAnswers } from './activation';
import { residenceAnswers } from './residence';

export const signUp = defineFeature({ answers: [...activationAnswers, ...residenceAnswers] });
