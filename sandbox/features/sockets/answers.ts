/*
 * Issues the tokens for a customer's sockets: "trade" for the private channels and "marketData"
 * for the public ones, each tied to the account's id.
 */
import { getMarketDataToken, getTradeWebSocketsToken } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { issueToken } from '../../core/socketTokens';

export const socketAnswers = [
  answer(getTradeWebSocketsToken, ({ world, customer }) =>
    issueToken(world, 'trade', customer.accountId),
  ),
  answer(getMarketDataToken, ({ world, customer }) =>
    issueToken(world, 'marketData', customer.accountId),
  ),
];
