import {
  getQardLimits,
  getUserProfileForQard,
  getUserQards,
  orderQard,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { defineFeature } from '../../core/feature';
import { asRecord } from '../../core/input';
import { cardsOf, eligibilityOf, limitsOf, orderCard, payWithCard, situations } from './cards';

export const vorlanCard = defineFeature({
  situations,
  controls: { payWithCard },
  answers: [
    answer(getUserQards, (call) => ({ cards: cardsOf(call) })),
    answer(getUserProfileForQard, (call) => ({ eligibility: eligibilityOf(call) })),
    answer(getQardLimits, limitsOf),
    answer(orderQard, (call) => {
      const isMade = orderCard(call, asRecord(call.body).nonce);
      if (!isMade) call.reply.status(202);
      return {};
    }),
  ],
});
