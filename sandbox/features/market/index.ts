/*
 * Gathers the market's answers into one feature; a new group of answers takes effect only once it
 * is spread in here.
 */
import { defineFeature } from '../../core/feature';
import { marketAnswers } from './answers';
import { catalogSearchAnswer } from './catalogSearch';
import { categoriesAnswer } from './categories';
import { equityAnswers } from './equities';
import { searchAnswers } from './search';

export const market = defineFeature({
  answers: [
    ...marketAnswers,
    ...equityAnswers,
    ...searchAnswers,
    catalogSearchAnswer,
    categoriesAnswer,
  ],
});
