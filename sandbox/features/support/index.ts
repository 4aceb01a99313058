import { defineFeature } from '../../core/feature';
import { supportAnswers } from './answers';
import { addCallRoutes, callSituations } from './calls';

export const support = defineFeature({
  answers: supportAnswers,
  routes: addCallRoutes,
  situations: callSituations,
});
