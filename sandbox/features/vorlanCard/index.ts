import {
  getPaytag,
  getQardLimits,
  getUserAccessListKeys,
  getUserProfileForQard,
  getUserQards,
  orderQard,
  recommendPaytag,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { defineFeature } from '../../core/feature';
import { asRecord } from '../../core/input';
import { mayTrade } from '../verification/standing';
import {
  accessKeysOf,
  cardsOf,
  eligibilityOf,
  limitsOf,
  orderCard,
  payWithCard,
  situations,
} from './cards';

export const vorlanCard = defineFeature({
  situations,
  controls: { payWithCard },
  answers: [
    answer(getUserQards, (call) => ({ cards: cardsOf(call) })),
    answer(getUserProfileForQard, (call) => ({ eligibility: eligibilityOf(call) })),
    answer(getUserAccessListKeys, (call) => ({ keys: accessKeysOf(call) })),
    // Only the sibling pay app takes a tag, once its customer is verified.
    answer(getPaytag, (call) => ({ paytag: mayTrade(call) ? call.customer.username : undefined })),
    answer(recommendPaytag, ({ customer }) => ({ paytag: customer.username })),
    answer(getQardLimits, limitsOf),
    answer(orderQard, (call) => {
      const isMade = orderCard(call, asRecord(call.body).nonce);
      if (!isMade) call.reply.status(202);
      return {};
    }),
  ],
});
