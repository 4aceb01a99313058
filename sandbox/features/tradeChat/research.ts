/*
 * Composes the chat's reports in Markdown from the world's current market figures, without any
 * language model. A question that names assets is answered about them, one by itself or several in
 * comparison; otherwise the first topic whose words occur decides, and failing that the overview
 * of the market. Figures pass through tell, which reads a market and formats it, so that the
 * tables and the single report show them alike.
 */
import type { Decimal } from 'decimal.js';
import type { World } from '../../core/world';
import { type Asset, isEquity, isFiat } from '../../seeds/assets';
import { toMoney, toSentence } from '../agent/plans/labels';
import { readAssets } from '../agent/plans/readWish';
import { findMarket, type Market, PAIRS } from '../market/pairs';
import { requireAsset } from '../market/prices';
import { readMarket } from '../market/tickers';

export interface Research {
  report: string;
  sources: { url: string; title: string }[];
  relatedQuestions: string[];
}

const SOURCES = {
  markets: { url: 'https://messari.io/research', title: 'Markets this week' },
  assets: { url: 'https://messari.io/assets', title: 'Asset profiles' },
  school: { url: 'https://www.investor.gov/introduction-investing', title: 'Investing basics' },
};

/**
 * The filter keeps the order of PAIRS, and overview takes its three coins from the front of this
 * list.
 */
const COINS = PAIRS.filter(
  ({ base, quote, isOnline }) =>
    quote.asset === 'USD' && base.subclass === 'crypto' && isOnline && !isFiat(base),
);

/**
 * A negative number brings its own sign, so only the plus is added: 1.5 gives +1.50%, and -0.3
 * gives -0.30%.
 */
const toPercent = (percent: Decimal) => `${percent.isNegative() ? '' : '+'}${percent.toFixed(2)}%`;

/** "1,344 billion". */
const toBillions = (amount: Decimal) =>
  toMoney({ ...requireAsset('USD'), decimals: 1 }, amount.div(1e9)).concat(' billion');

/**
 * Prices show at least two decimals, and more where the market has a finer step: a market with 5
 * keeps 5, one with 1 shows 2. The size is price times supply, so 50,000 times 20 million units
 * makes 1,000 billion.
 */
const tell = (world: World, market: Market) => {
  const { last, high, low, changePercent } = readMarket(world, market);
  const dollar = { ...market.quote, decimals: Math.max(2, market.decimals) };
  return {
    market,
    changePercent,
    price: toMoney(dollar, last),
    range: `${toMoney(dollar, low)} to ${toMoney(dollar, high)}`,
    size: toBillions(last.mul(market.base.supply)),
  };
};

const toTable = (world: World, markets: readonly Market[]): string =>
  [
    '| Asset | Price | Past day |',
    '| :--- | ---: | ---: |',
    ...markets
      .map((market) => tell(world, market))
      .map(
        ({ market: { base }, price, changePercent }) =>
          `| ${base.name} | ${price} | ${toPercent(changePercent)} |`,
      ),
  ].join('\n');

function describe(world: World, asset: Asset): Research {
  const market = findMarket(asset.asset);
  // An asset without a market has no figures to tell, so the customer gets the general overview
  // instead.
  if (!market) return overview(world);
  const { price, range, size, changePercent } = tell(world, market);
  // A price that hasn't moved counts as up, here as in the count that overview makes.
  const isUp = changePercent.gte(0);
  const kind = isEquity(asset) ? 'share' : 'coin';
  // Volatility is a fraction while the change is in percent, hence the factor of 100. With a
  // volatility of 0.04 the typical move is 4.0%, so a change of 3% either way is called ordinary,
  // and one of 4% or more unusual.
  return {
    report: `# ${asset.name} at ${price}

${asset.name} (${asset.asset}) is **${isUp ? 'up' : 'down'} ${changePercent.abs().toFixed(2)}%** over the past day.

## The figures

- **Range of the day**: ${range}
- **Market size**: ${size}
- **Typical move in a day**: about ${(asset.volatility * 100).toFixed(1)}%

## What to watch

1. Whether the price leaves the range of the day, and on which side.
2. How the wider market moves: a ${kind} seldom goes its own way for long.
3. Your own plan: a move of this size is ${changePercent.abs().lt(asset.volatility * 100) ? 'ordinary' : 'unusual'} for ${asset.name}.`,
    sources: [SOURCES.assets, SOURCES.markets],
    relatedQuestions: [
      `How does ${asset.name} compare with ${asset.asset === 'ETH' ? 'Bitcoin' : 'Ethereum'}?`,
      'Which coins moved most today?',
      'How can I lower my risk?',
    ],
  };
}

function compare(world: World, assets: readonly Asset[]): Research {
  // Assets without a market drop out here and get no row in the table.
  const markets = assets.flatMap(({ asset }) => findMarket(asset) ?? []);
  // Sorts from the highest change down, signs included, so a loss of 1% beats a loss of 3%. Equal
  // changes keep the order of the question.
  const [best] = markets
    .map((market) => tell(world, market))
    .toSorted((one, other) => other.changePercent.comparedTo(one.changePercent));
  return {
    report: `## ${toSentence(assets.map(({ name }) => name))}

${toTable(world, markets)}

Over the past day, **${best?.market.base.name}** did best. One day says little about the next, so look at longer periods too.`,
    sources: [SOURCES.assets],
    relatedQuestions: assets.slice(0, 2).map(({ name }) => `What moves the price of ${name}?`),
  };
}

function rankMovers(world: World): Research {
  // Ranks by size alone, so a fall of 8% comes before a rise of 5%. COINS is shared by all worlds,
  // and toSorted leaves it as it is.
  const movers = COINS.toSorted((one, other) =>
    readMarket(world, other)
      .changePercent.abs()
      .comparedTo(readMarket(world, one).changePercent.abs()),
  ).slice(0, 10);
  return {
    report: `## The largest moves of the past day

${toTable(world, movers)}

Large moves often turn. Check what is behind one before you follow it.`,
    sources: [SOURCES.markets],
    relatedQuestions: movers.slice(0, 2).map(({ base }) => `What moves the price of ${base.name}?`),
  };
}

function overview(world: World): Research {
  const largest = COINS.slice(0, 3);
  const rising = COINS.filter((market) => readMarket(world, market).changePercent.gte(0)).length;
  return {
    report: `## The market today

${rising} of ${COINS.length} coins have risen over the past day.

${toTable(world, largest)}

Ask me about any coin or share, or to compare some.`,
    sources: [SOURCES.markets],
    relatedQuestions: ['Which coins moved most today?', 'What moves the price of Bitcoin?'],
  };
}

/**
 * Holds no prices, so one object can serve every world and question.
 */
const RISK: Research = {
  report: `## Lowering your risk

- **Spread it**: several assets seldom fall equally at once.
- **Buy in parts**: the same sum each week evens out the price you pay.
- **Keep a reserve**: money that you need soon doesn’t belong in the market.

A *stablecoin* such as USDC follows the dollar and can hold what you don’t want to invest yet.`,
  sources: [SOURCES.school],
  relatedQuestions: ['How does the market look today?', 'What is a stablecoin?'],
};

const STABLECOINS: Research = {
  report: `## What a stablecoin is

A coin that keeps the value of a currency, mostly of the dollar. Its issuer holds *reserves*, and gives back one dollar for each coin.

> It is only as good as its reserves: read what the issuer says about them.`,
  sources: [SOURCES.school, SOURCES.assets],
  relatedQuestions: ['How can I lower my risk?'],
};

/**
 * The order decides when several match: "Is a stablecoin safe?" gets the text on stablecoins, not
 * the one on risk. The patterns have no g flag, so test remembers no position from one question to
 * the next.
 */
const TOPICS: [RegExp, (world: World) => Research][] = [
  [/\b(moved|movers|gainers|losers|moves)\b/i, rankMovers],
  [/\bstablecoins?\b/i, () => STABLECOINS],
  [/\b(risk|safe|diversif\w*|spread)\b/i, () => RISK],
];

/** What there is to say to a question, with today's prices. */
export function research(world: World, question: string): Research {
  const assets = readAssets(question);
  const [asset] = assets;
  // Named assets go before topics. "What moves the price of Bitcoin?" contains a word of the first
  // topic, yet must lead to the report on the coin.
  if (asset) return assets.length > 1 ? compare(world, assets) : describe(world, asset);
  // When no topic matches, the empty array leaves answer undefined, and the default steps in.
  const [, answer = overview] = TOPICS.find(([words]) => words.test(question)) ?? [];
  return answer(world);
}
