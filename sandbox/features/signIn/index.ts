import { defineFeature } from '../../core/feature';
import { addApprovalPage, deviceApprovalAnswers } from './deviceApproval';
import { recoveryAnswers } from './recovery';
import { sessionAnswers } from './session';

export const signIn = defineFeature({
  answers: [...sessionAnswers, ...deviceApprovalAnswers, ...recoveryAnswers],
  routes: addApprovalPage,
});
