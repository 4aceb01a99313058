import {
  getV1ConsumerDexTokensTokenIdPriceHistory,
  getV1ConsumerDexTopTokens,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import type { World } from '../../core/world';
import { dollarPrice, requireAsset } from '../market/prices';
import { createPriceWalk } from '../market/priceWalk';

const HOUR_S = 3600;
const VOLATILITY = 0.08;

const TOKENS = [
  { tokenId: 'token-lumo', symbol: 'LUMO', name: 'Lumo', dollars: 1.84 },
  { tokenId: 'token-ferno', symbol: 'FERNO', name: 'Ferno', dollars: 0.0412 },
  { tokenId: 'token-quill', symbol: 'QUILL', name: 'Quill', dollars: 12.6 },
].map((token) => ({ ...token, walk: createPriceWalk(token.symbol) }));

/** A point an hour, up to now. */
function dayOf(world: World, { dollars, walk }: (typeof TOKENS)[number], quote: unknown) {
  const rate = dollarPrice(world, requireAsset(quote)).toNumber();
  return Array.from({ length: 25 }, (_, hour) => {
    const time = Math.floor(world.now() / 1000) - (24 - hour) * HOUR_S;
    const change = VOLATILITY * walk(time - world.startedAt / 1000);
    return { time, value: (dollars * Math.exp(change)) / rate };
  });
}

export const tokenAnswers = [
  answer(getV1ConsumerDexTopTokens, ({ world, query }) => ({
    tokens: TOKENS.map((token) => {
      const values = dayOf(world, token, query.quoteCurrency).map(({ value }) => value);
      const [first = 1, currentPrice = 1] = [values[0], values.at(-1)];
      const { tokenId, symbol, name } = token;
      const change24hPct = (currentPrice / first - 1) * 100;
      return {
        tokenId,
        symbol,
        name,
        currency: String(query.quoteCurrency),
        currentPrice,
        change24hPct,
      };
    }),
  })),
  answer(getV1ConsumerDexTokensTokenIdPriceHistory, ({ world, path, query }) => {
    const token = TOKENS.find(({ tokenId }) => tokenId === path.tokenId);
    if (!token) throw new Refusal('Invalid arguments', { field: 'tokenId' });
    return { points: dayOf(world, token, query.quoteCurrency) };
  }),
];
