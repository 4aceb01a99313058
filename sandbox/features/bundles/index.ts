/*
 * Joins the answers for bundles, blacklist and quotes. Rebalancing can be set off by a control,
 * and planRebalancing runs as a job.
 */
import { defineFeature } from '../../core/feature';
import { bundleAnswers } from './answers';
import { blacklistAnswers } from './blacklist';
import { bundleQuoteAnswers } from './quotes';
import { planRebalancing, rebalanceBundles } from './rebalancing';
import { situations } from './situations';

export const bundles = defineFeature({
  answers: [...bundleAnswers, ...blacklistAnswers, ...bundleQuoteAnswers],
  situations,
  controls: { rebalanceBundles },
  jobs: [planRebalancing],
});
