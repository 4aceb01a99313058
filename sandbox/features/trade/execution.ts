import { FlowNames } from '@frontend/kyc-flows/table';
import type { QuoteStatus } from '@frontend/zweb-internal-handlers';
import type { CustomerCall } from '../../core/answer';
import { asRecord } from '../../core/input';
import { Refusal } from '../../core/refusal';
import type { World } from '../../core/world';
import { isEquity, isFiat, isTokenized } from '../../seeds/assets';
import { DEMO_CODE } from '../../seeds/customers';
import { canTradeNow } from '../market/stockMarket';
import { receivedLegsOf, spentLegsOf } from '../portfolio/entries';
import { requireSlotCode } from '../security/secondFactors';
import { isDue, mayTrade } from '../verification/standing';
import { checkWithIssuer } from './cardChecks';
import { checkSweepCooldown } from './dust';
import { cardOf, readPayment, type Trader } from './payment';
import type { Pair } from './pricing';
import { hasOppositeOrder } from './queuedOrders';
import { cancelQuote, checkFunds, type Draft, findQuote, placeOrder } from './quotes';
import { isIn, type TradeSituation } from './situations';

const buysCrypto = ({ receive }: Pair) => receive.subclass === 'crypto';

/** The refusal that a situation brings about, and for which trades. */
const RESTRICTIONS: [TradeSituation, string, (pair: Pair) => boolean][] = [
  ['acquisitionLimit', 'Acquisition limit exceeded', buysCrypto],
  ['patternDayTrader', 'Pattern day trading protection', ({ spend }) => isEquity(spend)],
];

/** The flow that has to be done before the first purchase of each class of asset. */
const APPLICATIONS: Record<string, string | undefined> = {
  equity: FlowNames.EquitiesOnboarding,
  tokenized_asset: FlowNames.MifidUnifiedEquities,
};

export function checkRestrictions(trader: Trader, pair: Pair): void {
  if (!mayTrade(trader)) throw new Refusal('User Locked');
  const application = APPLICATIONS[pair.receive.assetClass];
  if (application && isDue(trader, application)) throw new Refusal('Permission denied');
  for (const [situation, type, applies] of RESTRICTIONS) {
    if (isIn(trader, situation) && applies(pair)) throw new Refusal(type);
  }
  if (hasOppositeOrder(trader, pair)) throw new Refusal('Potential wash trade');
}

/** All that an order trades for one another. */
const pairsOf = (draft: Draft): Pair[] =>
  spentLegsOf(draft).flatMap((spend) =>
    receivedLegsOf(draft).map((receive) => ({ spend: spend.asset, receive: receive.asset })),
  );

/** For whoever places a quoted order by a road of their own. */
export function checkDrafts(trader: Trader, drafts: readonly Draft[]): void {
  for (const pair of drafts.flatMap(pairsOf)) checkRestrictions(trader, pair);
}

/** This route has one type of error for every code that it refuses: only the message says why. */
function checkTradingCode(call: CustomerCall): void {
  const proof = asRecord(asRecord(call.body).tfa);
  const denial = (msg?: string) =>
    new Refusal('Permission denied', { status: 403, field: 'tfa', msg });
  if (isIn(call, 'tradeSecondFactor') && proof.otp !== DEMO_CODE) throw denial();
  try {
    requireSlotCode(call, 'trade', proof);
  } catch (error) {
    throw error instanceof Refusal && error.status !== 429 ? denial(error.message) : error;
  }
}

/** A warning, which the customer may pass over. */
function checkSuitability(call: CustomerCall, { receive }: Pair): void {
  if (!isIn(call, 'suitabilityLimit') || isFiat(receive)) return;
  if (!asRecord(call.body).accepts_unsuitable) throw new Refusal('Suitability limit exceeded');
}

/** Unlike a stock's, a tokenized stock's order waits only as a scheduled action. */
export function checkTokenizedMarket(world: World, { spend, receive }: Pair): void {
  if ([spend, receive].some((asset) => isTokenized(asset) && !canTradeNow(world, asset))) {
    throw new Refusal('Order type not allowed after market hours');
  }
}

/** A repeat finds the quote executed and changes nothing. After a refusal it is still open. */
export function executeQuote(call: CustomerCall): QuoteStatus {
  const quote = findQuote(call, call.path.quoteId);
  const { trader, drafts } = quote;
  if (isIn(trader, 'quotesExpireOnConfirm')) cancelQuote(quote, { type: 'Quote expired' });
  const { status, reason } = quote.status;
  if (status === 'QuoteCancelled' && !quote.entries) {
    throw new Refusal(reason?.type === 'Quote expired' ? 'Quote expired' : 'Quote cancelled');
  }
  if (status !== 'QuoteOpen') return quote.status;

  checkTradingCode(call);
  if (drafts.some(({ type }) => type === 'dust_sweep')) checkSweepCooldown(trader);
  checkDrafts(trader, drafts);
  for (const pair of drafts.flatMap(pairsOf)) {
    checkSuitability(call, pair);
    checkTokenizedMarket(trader.world, pair);
  }
  const payment = readPayment(call.body);
  checkFunds(quote, payment);
  if (cardOf(trader, payment)?.issuer === 'challenges') checkWithIssuer(call, quote, payment);
  else placeOrder(quote);
  return quote.status;
}
