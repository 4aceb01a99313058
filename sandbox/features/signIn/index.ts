import { defineFeature } from '../../core/feature';
import { addApprovalPage, deviceApprovalAnswers } from './deviceApproval';
import { recoveryAnswers } from './recovery';
import { secondFactorAnswers } from './secondFactor';
import { sessionAnswers } from './session';

export const signIn = defineFeature({
  answers: [
    ...sessionAnswers,
    ...secondFactorAnswers,
    ...deviceApprovalAnswers,
    ...recoveryAnswers,
  ],
  routes: addApprovalPage,
});
