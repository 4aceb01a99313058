/*
 * Opens a futures order and the list of challenge markets with answers that tell less than usual,
 * and checks that leverages and names are still complete.
 */
import { clearFuturesInstruments } from '@frontend/monorepo-websocket-legacy';
import { draftPosition } from '../money/roads';
import { at } from '../money/steps';
import { testAnswers } from './testAnswers';

testAnswers({
  'a margin level holds for all lower leverages': {
    route: 'GET /derivatives/api/v4/instruments',
    // `splice(1)` cuts off all levels but the first, which then has to serve from 1× to 50×.
    edit: ({ instruments }) => {
      for (const { marginLevels } of instruments) marginLevels?.splice(1);
    },
    // Instruments are kept outside the page; without clearing them, the edited answer might not be
    // asked for.
    open(customer) {
      clearFuturesInstruments();
      return draftPosition(customer);
    },
    steps: ['SelectedLeverage'],
    shows: /1×.*5×.*10×.*25×.*50×/,
  },
  'a challenge lists both markets of a coin, and one that names no coin': {
    route: 'GET /markets/all/external',
    // The third market has nothing but its symbol, so ETH has to be read out of ETH/USD.
    edit({ result }) {
      const [first, second] = result.data;
      result.data = [first, { ...first, symbol: `${first.base}/EUR` }, { symbol: second.symbol }];
    },
    open: at('Props'),
    shows: /BitcoinBTCBitcoinBTC\/EURETHETH\/USD/,
  },
});
