/*
 * Lists the long-press actions in the order in which their rows appear, each with an icon key and
 * the category that a panel can be narrowed to.
 */
import {
  ArrowTopRight,
  BellPlus,
  Deposit,
  Minus,
  Plus,
  Star,
  Withdraw,
} from '@frontend/design-system-icons';

export const LONG_PRESS_MENU_ICON = {
  buy: Plus,
  sell: Minus,
  deposit: Deposit,
  withdrawal: Withdraw,
  price_alert: BellPlus,
  watchlist: Star,
  arrow_top_right: ArrowTopRight,
};

/**
 * `ActionName` is derived from this table and keys the panel's record of handlers, so a new entry
 * doesn't compile until it has a handler there.
 */
export const ACTIONS = [
  { name: 'BUY', icon: 'buy', category: 'TRADING' },
  { name: 'SELL', icon: 'sell', category: 'TRADING' },
  { name: 'FUTURES', icon: 'arrow_top_right', category: 'TRADING' },
  { name: 'PRICE_ALERT', icon: 'price_alert', category: 'TRADING' },
  { name: 'WATCHLIST', icon: 'watchlist', category: 'TRADING' },
  { name: 'DEPOSIT', icon: 'deposit', category: 'TRANSFER' },
  { name: 'WITHDRAW', icon: 'withdrawal', category: 'TRANSFER' },
] as const;

export type ActionName = (typeof ACTIONS)[number]['name'];
