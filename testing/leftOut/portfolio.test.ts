import { at } from '../money/steps';
import { testAnswers } from './testAnswers';

interface Part {
  value?: string;
}

testAnswers({
  'a bundle is worth its share of the coins where its parts tell no worth': {
    route: 'GET /portfolio/detail',
    customer: 'history@vorlan.test',
    edit: ({ result }) => {
      for (const part of result.assets.flatMap((held: { bundles: Part[] }) => held.bundles)) {
        delete part.value;
      }
    },
    open: at('Trade', { tradeType: 'sell', contextualAsset: 'DEFI', assetClass: 'bundle' }),
    shows: /DEFI\$[1-9][\d,.]* available/,
  },
});
