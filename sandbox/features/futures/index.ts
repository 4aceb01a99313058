import { getAllFuturesContracts } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { defineFeature } from '../../core/feature';

export const futures = defineFeature({
  // The demo market lists no contracts with an expiry.
  answers: [answer(getAllFuturesContracts, () => [])],
});
