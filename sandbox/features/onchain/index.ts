import {
  getV1ConsumerDexPortfolioChart,
  getV1ConsumerDexPortfolioSummary,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { defineFeature } from '../../core/feature';
import { tokenAnswers } from './tokens';

const NOTHING = { value: 0 };

export const onchain = defineFeature({
  // No demo customer has a wallet of their own.
  answers: [
    answer(getV1ConsumerDexPortfolioSummary, () => ({
      total: NOTHING,
      costBasis: NOTHING,
      unrealizedPnl: NOTHING,
    })),
    answer(getV1ConsumerDexPortfolioChart, () => ({ points: [] })),
    ...tokenAnswers,
  ],
});
