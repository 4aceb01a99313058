import { defineFeature } from '../../core/feature';
import { referralAnswers } from './answers';

export const referrals = defineFeature({ answers: referralAnswers });
