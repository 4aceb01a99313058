import { getAccountHolds } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { defineFeature } from '../../core/feature';
import { deviceAnswers } from './devices';
import { deviceTrustAnswers, deviceTrustSituations } from './deviceTrust';
import { telemetryAnswers } from './telemetry';

export const security = defineFeature({
  answers: [
    ...deviceAnswers,
    ...deviceTrustAnswers,
    ...telemetryAnswers,
    // Nothing that a demo customer can do yet puts a hold on the account.
    answer(getAccountHolds, () => []),
  ],
  situations: { ...deviceTrustSituations },
});
