/*
 * Joins the answers for signing in, approving a device and recovering an account into one feature,
 * and adds the pages for approval and for the identity providers.
 */
import { defineFeature } from '../../core/feature';
import { addApprovalPage, deviceApprovalAnswers } from './deviceApproval';
import { identityAnswer } from './identityProviders';
import { addProviderPages } from './providerPage';
import { recoveryAnswers } from './recovery';
import { sessionAnswers } from './session';

export const signIn = defineFeature({
  answers: [...sessionAnswers, ...deviceApprovalAnswers, ...recoveryAnswers, identityAnswer],
  routes(server, world) {
    addApprovalPage(server, world);
    addProviderPages(server, world);
  },
});
