import type { World } from '../../core/world';
import type { Message } from './store';

/** What the customers were told besides the news of their money, which follows from the ledger. */
export const SEEDED_NEWS: Record<string, (Message & { daysAgo: number })[]> = {
  demo: [
    {
      daysAgo: 0.3,
      scope: 'volatility-alerts',
      title: 'Solana is on the move',
      body: 'SOL moved more than 5% within an hour.',
      data: { deeplink: 'vorlan://asset/SOL' },
    },
    {
      daysAgo: 1.2,
      scope: 'security',
      title: 'New sign-in',
      body: 'A new device signed in to your account. If it wasn’t you, change your password.',
      data: { deeplink: 'vorlan://security' },
    },
    {
      daysAgo: 12.5,
      scope: 'new-asset-listing-alerts',
      title: 'Chainlink is here',
      body: 'You can now buy and sell LINK.',
      data: { deeplink: 'vorlan://asset/LINK' },
    },
    {
      daysAgo: 47.1,
      scope: 'global',
      title: 'Maintenance is over',
      body: 'Everything is running as usual again. Thank you for your patience.',
      data: {},
    },
  ],
};

/** In place of the messaging service's campaigns. */
export const campaignsOf = (world: World) => [
  {
    id: 'first-price-alert',
    title: 'Let us watch the price',
    cardDescription: 'Tap the bell on any coin’s page, and we’ll tell you when it gets there.',
    url: 'vorlan://asset/BTC',
    pinned: false,
    created: Math.floor(world.startedAt / 1000) - 2 * 86_400,
    extras: { platform: 'consumer', device: 'both', location: 'notification' },
  },
];
