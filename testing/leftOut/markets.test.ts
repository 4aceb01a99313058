import { at } from '../money/steps';
import { testAnswers } from './testAnswers';

testAnswers({
  'a share that the fundamentals don’t know has no figures': {
    route: 'GET /markets/equities/fundamentals',
    edit: ({ result }) => {
      result.data = {};
    },
    open: at('Asset', { assetName: 'ALDV', assetClass: 'equity' }),
    shows: /Market cap-P\/E ratio-/,
  },
});
