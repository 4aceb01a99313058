/*
 * Produces the list of investment bundles: some written by hand, then one for each entry of
 * MORE_BUNDLES. All of them pass through one builder, which spreads a few texts over the larger
 * record. Entries that differ, such as the draft or the one with an influencer, spread the
 * builder's result and add or replace fields after it.
 */
import { MORE_BUNDLES } from '../../seeds/realSize';
import { paragraph } from './richText';

interface BundleTexts {
  symbol: string;
  name: string;
  /**
   * Fills both the short description and the short marketing text, so the two can't differ.
   */
  short: string;
  /**
   * Goes out twice: as a rich-text paragraph in the description and as plain text for marketing.
   */
  long: string;
  volatility: 'low' | 'medium' | 'high';
  gradient: string;
}

/**
 * Sets draft to false and showInWizard to true for every bundle. GAMES overrides only draft, so it
 * still carries showInWizard as true.
 */
const bundle = ({ symbol, name, short, long, volatility, gradient }: BundleTexts) => ({
  symbol,
  name,
  description: [paragraph(long)],
  shortDescription: short,
  backgroundGradient: gradient,
  marketingDescriptionShort: short,
  marketingDescriptionLong: long,
  volatility,
  showInWizard: true,
  draft: false,
});

/**
 * The generated entries share their texts and gradient and differ only in symbol and name.
 */
export const bundles = [
  bundle({
    symbol: 'TOP10',
    name: 'Top 10',
    short: 'The ten largest coins',
    long: 'The ten largest coins by market size, weighed so that none outgrows the rest. Rebalanced every month.',
    volatility: 'medium',
    gradient: 'A',
  }),
  bundle({
    symbol: 'DEFI',
    name: 'Open finance',
    short: 'Lending and trading without a bank',
    long: 'The coins behind the largest lending and exchange programs.',
    volatility: 'high',
    gradient: 'D',
  }),
  {
    ...bundle({
      symbol: 'STEADY',
      name: 'Steady mix',
      short: 'Mostly dollars, some bitcoin',
      long: 'Four fifths in dollar coins, one fifth in bitcoin: a first step for careful savers.',
      volatility: 'low',
      gradient: 'C',
    }),
    influencer: {
      name: 'Marta Olsen',
      about: 'Writes about household budgets and slow investing.',
      activeSince: '2017',
      audience: '120k',
      specialty: 'Saving',
      socials: { website: 'https://blog.vorlan.example/marta' },
    },
  },
  bundle({
    symbol: 'MAKERS',
    name: 'World makers',
    short: 'Four companies that build things',
    long: 'Tools, chips, cars and lenses: four companies whose products other people work with.',
    volatility: 'medium',
    gradient: 'F',
  }),
  bundle({
    symbol: 'MAKERSX',
    name: 'World makers on chain',
    short: 'Three builders as tokenized stocks',
    long: 'Tools, chips and cars as tokenized stocks, which follow the prices of the real ones.',
    volatility: 'high',
    gradient: 'H',
  }),
  {
    ...bundle({
      symbol: 'GAMES',
      name: 'Game worlds',
      short: 'Coins of online games',
      long: 'Coins that players earn and spend.',
      volatility: 'high',
      gradient: 'I',
    }),
    draft: true,
  },
  ...MORE_BUNDLES.map(({ symbol, name }) =>
    bundle({
      symbol,
      name,
      short: 'Ten coins in equal parts',
      long: 'Ten coins in equal parts, rebalanced every month.',
      volatility: 'medium',
      gradient: 'A',
    }),
  ),
];
