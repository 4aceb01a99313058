/*
 * Answers the request for a customer's cards from what they hold. Holders get up to three price
 * moves and then two habit cards about the first asset they hold; others get a single card on
 * getting started. Only at the end are the cards numbered and dated, by the world's clock.
 */
import { type FeedCard, getCardForUser } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import type { World } from '../../core/world';
import { type Asset, isFiat } from '../../seeds/assets';
import { rateOf, requireAsset } from '../market/prices';
import { lastTradedAt } from '../market/stockMarket';
import { positionsOf } from '../portfolio/positions';

const DAY_MS = 86_400_000;
/**
 * This caps the price moves alone: with the two habit cards, a feed can reach five.
 */
const MAX_CARDS = 3;
/** Each card was written this much before the one above it. */
const CARD_SPACING_MS = 7 * 3_600_000;

/**
 * The id and the time are missing here because they depend on a card's place in the finished list.
 */
type Card = Pick<FeedCard, 'card_type' | 'card_content'>;

const FIRST_STEP: Card = {
  card_type: 'getting_started',
  card_content: {
    title: 'Start with any amount',
    content: 'Make a deposit, or look at the markets first.',
    ctas: [{ id: 'deposit' }, { id: 'explore' }, { id: 'asset_details', params: { asset: 'BTC' } }],
  },
};

const habitsFor = ({ asset, name }: Asset): Card[] => [
  {
    card_type: 'habit',
    card_content: {
      title: `Buy ${name} a little at a time`,
      content: 'A fixed amount each week evens out the price you pay.',
      ctas: [{ id: 'explore' }, { id: 'recurrent_buy', params: { asset } }],
    },
  },
  {
    card_type: 'habit',
    card_content: {
      title: 'Name your own price',
      content: `An order with a price target buys ${name} only when it gets there.`,
      ctas: [{ id: 'custom_order', params: { asset } }],
    },
  },
];

/** In percent of the customer's money, as the market's lists tell it. */
const changeOf = (world: World, asset: Asset, quote: Asset) =>
  rateOf(world, asset, quote)
    .div(rateOf(world, asset, quote, lastTradedAt(world, asset, world.now()) - DAY_MS))
    .minus(1)
    .mul(100);

/** Less than this, in percent, is told as no change at all. */
const LEAST_CHANGE = 0.1;

/** The assets that moved most in the last day come first. */
const moversAmong = (world: World, assets: Asset[], quote: Asset): Card[] =>
  assets
    .map((asset) => ({ ...asset, change: changeOf(world, asset, quote) }))
    .filter(({ change }) => change.abs().gte(LEAST_CHANGE))
    .toSorted((one, other) => other.change.abs().comparedTo(one.change.abs()))
    .slice(0, MAX_CARDS)
    .map(({ asset, name, change }) => ({
      card_type: 'price_move',
      card_content: {
        title: `${name} is ${change.isNegative() ? 'down' : 'up'} ${change.abs().toFixed(1)}%`,
        content: 'Of all that you own, it is one of the biggest movers of the past day.',
        ctas: [{ id: 'asset_details', params: { asset } }],
        relevance_tag: 'In your portfolio',
      },
    }));

export const feedAnswers = [
  answer(getCardForUser, ({ world, customer }) => {
    // Fiat and empty positions drop out, so a customer who holds nothing but euros counts as
    // holding nothing.
    const held = positionsOf(world, customer)
      .filter(({ asset, balance }) => balance.gt(0) && !isFiat(asset))
      .map(({ asset }) => asset);
    const generated_at = new Date(world.now()).toISOString();
    // Undefined when nothing is held, which is what picks the starter card below.
    const [first] = held;
    const quote = requireAsset(customer.currency);
    // The movers can be an empty list, when no price moved by at least 0.1 percent. The habit
    // cards still fill the feed then.
    const own = first ? [...moversAmong(world, held, quote), ...habitsFor(first)] : [FIRST_STEP];
    // At noon, three cards get the ids 1 to 3 and the times 12:00, 05:00 and 22:00 of the day
    // before. An id is only a place in this answer, so it can stand for another card in the next
    // one.
    const cards = own.map((card, index) => ({
      ...card,
      card_id: index + 1,
      generated_at: new Date(world.now() - index * CARD_SPACING_MS).toISOString(),
    }));
    return { glint: { generated_at, cards } };
  }),
];
