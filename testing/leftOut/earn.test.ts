import { enter } from '../money/roads';
import { at } from '../money/steps';
import { testAnswers } from './testAnswers';

const buyShare = at('Trade', { tradeType: 'buy', contextualAsset: 'ALDV', assetClass: 'equity' });

testAnswers({
  'a share without a price can be bought': {
    route: 'GET /markets/equities/details',
    edit: ({ result }) => {
      delete result.ALDV.price;
    },
    open: buyShare,
    steps: enter('25', 'Review order'),
    shows: /ALDVfor \$25/,
  },
});
