/*
 * Builds the demo airdrop campaigns with their dates, assets and tasks, and the texts that go with
 * the spin game's prize. The inDays calls run as the module loads, so the stage of a campaign is
 * relative to that moment. Order matters: discoverCards.ts and exploreTabs.ts take the first
 * entry, so the open SOL campaign has to stay at index 0.
 */
import { imageAddress } from './images';
import { inDays } from './times';

/**
 * The picture is a bare name without folder or extension, since imageAddress adds both.
 */
const banner = (title: string, description: string, picture: string) => ({
  image: imageAddress(picture),
  title,
  description,
});

/**
 * The key holds only the kind, so one campaign can have a single min and a single max task before
 * keys repeat. For instance, trade('min', 100, -3) gives the key trade-min, an amount of 100 and a
 * start three days back.
 */
const trade = (kind: 'min' | 'max', amount: number, startsInDays: number) => ({
  _key: `trade-${kind}`,
  task_type: 'trade' as const,
  trade_task_type: kind,
  trade_amount: amount,
  trade_start_date: inDays(startsInDays),
});

/**
 * Spread first into the four published campaigns; the draft one writes out its own type and flag.
 */
const campaign = { _type: 'airdrop' as const, draft: false };
/**
 * One object shared by the SOL and DOT campaigns, so a change to it reaches both.
 */
const membership = { _key: 'membership', task_type: 'subscription_required' as const };

/** One in each stage: open, won by the demo customer, missed by all, about to begin. */
export const airdrops = [
  {
    ...campaign,
    _id: 'airdrop-sol-spring',
    name: 'Spring drop',
    description: 'Everyone who trades enough SOL shares in a drop of 20,000 USDG.',
    deadline: inDays(12),
    drop_date: inDays(20),
    airdrop_asset: 'USDG',
    task_asset: 'SOL',
    assets: ['SOL', 'USDG'],
    tasks: [membership, trade('min', 100, -3), trade('max', 1000, -3)],
    banner: banner('Spring drop', 'Trade SOL, share 20,000 USDG', 'airdrop-spring'),
  },
  {
    ...campaign,
    _id: 'airdrop-btc-week',
    name: 'Bitcoin month',
    description: 'Everyone who traded Bitcoin last month gets a little more of it.',
    deadline: inDays(-1),
    drop_date: inDays(4),
    airdrop_asset: 'BTC',
    task_asset: 'BTC',
    assets: ['BTC'],
    tasks: [trade('min', 100, -31)],
    banner: banner('Bitcoin month', 'Trade Bitcoin, get some on top', 'airdrop-bitcoin'),
  },
  {
    ...campaign,
    _id: 'airdrop-ada-winter',
    name: 'Cardano days',
    description: 'Ten days in which trading ADA paid off.',
    deadline: inDays(-2),
    drop_date: inDays(6),
    airdrop_asset: 'ADA',
    task_asset: 'ADA',
    assets: ['ADA'],
    tasks: [trade('min', 5000, -12)],
    banner: banner('Cardano days', 'Ten days of ADA', 'airdrop-cardano'),
  },
  {
    ...campaign,
    _id: 'airdrop-dot-summer',
    name: 'Summer drop',
    description: 'Members who trade enough DOT share in a drop of 5,000 DOT.',
    deadline: inDays(25),
    drop_date: inDays(30),
    airdrop_asset: 'DOT',
    task_asset: 'DOT',
    assets: ['DOT'],
    tasks: [membership, trade('min', 200, 5)],
    banner: banner('Summer drop', 'Trade DOT, share 5,000 DOT', 'airdrop-summer'),
  },
  {
    _id: 'airdrop-link-autumn',
    _type: 'airdrop' as const,
    name: 'Autumn drop',
    description: 'Hold 5 LINK until the end of the campaign.',
    draft: true,
    deadline: inDays(60),
    drop_date: inDays(70),
    airdrop_asset: 'LINK',
    task_asset: 'LINK',
    assets: ['LINK'],
    tasks: [{ _key: 'hold', task_type: 'hold' as const, hold_amount: 5 }],
  },
];

/** Which of them the spin game tells of, to whoever wins the coin. */
export const airdropsOfPrizes = [
  {
    airdrop_asset: 'USDG',
    task_asset: 'SOL',
    description: 'Trade SOL, and share 20,000 USDG on top of your prize',
  },
];
