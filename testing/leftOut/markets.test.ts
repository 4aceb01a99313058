/*
 * Opens the pages of a share, a coming listing and a token with data missing or in another form,
 * and checks that they show a dash or still find their figure.
 */
import { at } from '../money/steps';
import { testAnswers } from './testAnswers';

testAnswers({
  'a share that the fundamentals don’t know has no figures': {
    route: 'GET /markets/equities/fundamentals',
    // The list is there but doesn't have the share, so its figures become dashes.
    edit: ({ result }) => {
      result.data = {};
    },
    open: at('Asset', { assetName: 'ALDV', assetClass: 'equity' }),
    shows: /Market cap-P\/E ratio-/,
  },
  'a coming listing without its date': {
    route: 'GET /ipos',
    edit: ({ result }) => {
      for (const ipo of result) delete ipo.anticipated_date;
    },
    open: at('IpoDetails', { id: 'lumara' }),
    shows: /Lumara Robotics.*Expected listing–/,
  },
  'a token’s history with dates as text has its highest price': {
    route: 'GET /v1/consumer-dex/tokens/token-lumo/price-history',
    // The points come in seconds, hence the 1000; as ISO text they have to be read as dates all
    // the same.
    edit: ({ data: { points } }) => {
      for (const point of points) point.time = new Date(point.time * 1000).toISOString();
    },
    open: at('DexAsset', { tokenId: 'token-lumo' }),
    shows: /All-time high\$\d/,
  },
});
