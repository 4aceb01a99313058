import { defineFeature } from '../../core/feature';
import { orderAnswers, situations, tokenClaims } from './orders';
import { tokenAnswers } from './tokens';

/** The app reads most of on-chain trading from samples of its own; here are its orders. */
export const onchain = defineFeature({
  answers: [...orderAnswers, ...tokenAnswers],
  situations,
  claims: tokenClaims,
});
