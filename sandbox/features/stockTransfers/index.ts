/*
 * Joins the transfer answers with the control that ends transfers early.
 */
import { defineFeature } from '../../core/feature';
import { endStockTransfers, transferAnswers } from './transfers';

export const stockTransfers = defineFeature({
  answers: transferAnswers,
  controls: { endStockTransfers },
});
