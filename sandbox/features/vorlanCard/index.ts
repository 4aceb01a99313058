import { getUserQards } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { defineFeature } from '../../core/feature';
import { defineSituations } from '../../core/situations';

const { situations, isIn } = defineSituations({ cardHolder: 'Has the payment card.' });

export const vorlanCard = defineFeature({
  situations,
  answers: [
    answer(getUserQards, (call) => ({
      cards: isIn(call, 'cardHolder') ? [{ id: `card-${call.customer.username}` }] : [],
    })),
  ],
});
