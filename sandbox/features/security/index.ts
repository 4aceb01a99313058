/*
 * Joins the answers, controls, situations and extra route of the security modules into the one
 * feature that the sandbox loads.
 */
import { getAccountHolds } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { defineFeature } from '../../core/feature';
import { credentialAnswers } from './credentials';
import { deviceAnswers } from './devices';
import { deviceTrustAnswers, deviceTrustSituations } from './deviceTrust';
import { identityLinkAnswers } from './identityLinks';
import { methodAnswers, methodControls } from './methodSettings';
import { addOAuthClientPage, oauthAnswers } from './oauth';
import { lockSituations } from './settingsLock';
import { stepUpAnswer } from './stepUp';
import { telemetryAnswers } from './telemetry';

/**
 * An operation is answered only once its module's list is spread in here. Situations merge into
 * one flat object, so their names must differ between modules: a name used in both would keep only
 * the entry from deviceTrustSituations, which is spread last.
 */
export const security = defineFeature({
  answers: [
    ...methodAnswers,
    stepUpAnswer,
    ...credentialAnswers,
    ...identityLinkAnswers,
    ...deviceAnswers,
    ...deviceTrustAnswers,
    ...oauthAnswers,
    ...telemetryAnswers,
    // Nothing that a demo customer can do yet puts a hold on the account.
    answer(getAccountHolds, () => []),
  ],
  routes: addOAuthClientPage,
  controls: { ...methodControls },
  situations: { ...lockSituations, ...deviceTrustSituations },
});
