import type { RouteName } from '../../base/navigation';

interface ConcreteCard {
  /** Raise it to show the card again to those who closed it. */
  revision: number;
  /** Where the card leads. It is offered only while that route can be opened. */
  route: RouteName;
}

/** By card key, under which a customer's snooze is stored: a key never changes. */
export const CONCRETE_CARDS = {
  airdrop: { revision: 1, route: 'AirdropDetails' },
  'auto-earn-upsell': { revision: 1, route: 'EarnView' },
  'bonus-on-stock-transfers': { revision: 1, route: 'UserActivationIncentiveDetails' },
  'btc-vault': { revision: 1, route: 'VaultIntroScreen' },
  'bundles-upsell': { revision: 1, route: 'BundlesEducationScreen' },
  'defi-earn': { revision: 1, route: 'VaultIntroScreen' },
  'earn-bonded-upsell': { revision: 1, route: 'EarnView' },
  'earn-eligible-bonded-assets': { revision: 1, route: 'EarnAmountInputFlow' },
  'loss-protection-progress': { revision: 1, route: 'RewardsHub' },
  'loss-protection-upsell': { revision: 1, route: 'Trade' },
  // It leaves for the Pro app, so it needs no route beyond the one it stands on.
  'margin-upsell': { revision: 1, route: 'HomeTabs' },
  'perps-upsell': { revision: 1, route: 'FuturesContractSelect' },
  'recurring-buy-without-recurring': { revision: 1, route: 'Trade' },
  'recurring-buy-without-trade': { revision: 1, route: 'Trade' },
  'referrals-upsell': { revision: 1, route: 'Referrals' },
  'spin-to-win-upsell': { revision: 1, route: 'SpinGamePrimer' },
  'usdg-convert': { revision: 1, route: 'Trade' },
  'usdg-upsell': { revision: 1, route: 'Trade' },
  'vorlan-plus-fee-savings': { revision: 1, route: 'SubscriptionPlans' },
  'vorlan-plus-upsell': { revision: 1, route: 'SubscriptionPlans' },
  'vorlan-plus-volume-remaining': { revision: 1, route: 'Trade' },
} as const satisfies Record<string, ConcreteCard>;

export type CardKey = keyof typeof CONCRETE_CARDS;
