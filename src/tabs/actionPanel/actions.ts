/*
 * Holds the action lists of the trading and transfer panels and the rules that pick from them.
 * `getTradingActions` narrows one shared table by order type and asset and then inserts the
 * recurring row, while `getTransferActions` maps an experiment variant to a list. The lists are
 * constants from which the action types are derived, so adding an entry also widens those types.
 */
import {
  AssetPair,
  Bank,
  Calendar,
  Cash,
  Convert,
  Deposit,
  Minus,
  Perps,
  Plus,
  QrCode,
  Subscription,
  Transfer,
  Withdraw,
} from '@frontend/design-system-icons';
import { isConvertDefineSupportedAsset } from '../../trading/trade';
import type { ActionCategory, ActionPanelParams } from './feature';

export const ACTION_ICON = {
  buy: Plus,
  sell: Minus,
  convert: Convert,
  deposit: Deposit,
  withdrawal: Withdraw,
  subscribe: Subscription,
  transfer: Transfer,
  predict: Perps,
  calendar: Calendar,
  deposit_crypto: QrCode,
  deposit_cash: Bank,
  withdrawal_crypto: AssetPair,
  withdrawal_cash: Cash,
};

export const TRADING_ACTIONS = [
  { itemType: 'BUY', icon: 'buy', category: 'TRADING' },
  { itemType: 'SELL', icon: 'sell', category: 'TRADING' },
  { itemType: 'PREDICT', icon: 'predict', category: 'TRADING' },
  { itemType: 'CONVERT', icon: 'convert', category: ['TRADING'] },
  { itemType: 'DEPOSIT', icon: 'deposit', category: 'TRANSFER' },
  { itemType: 'WITHDRAW', icon: 'withdrawal', category: 'TRANSFER' },
  { itemType: 'TRANSFER', icon: 'transfer', category: ['TRANSFER'] },
] as const;

const RECURRING_ACTION = { itemType: 'RECURRING', icon: 'calendar' } as const;

export const TRANSFER_ACTIONS = [
  { itemType: 'DEPOSIT', icon: 'deposit' },
  { itemType: 'WITHDRAW', icon: 'withdrawal' },
] as const;

/**
 * Shared by both cash variants, so that they differ in their first row alone.
 */
const AFTER_THE_CASH_DEPOSIT = [
  { itemType: 'WITHDRAW_CASH', icon: 'withdrawal_cash' },
  { itemType: 'DEPOSIT_CRYPTO', icon: 'deposit_crypto' },
  { itemType: 'WITHDRAW_CRYPTO', icon: 'withdrawal_crypto' },
] as const;

export const TRANSFER_ACTIONS_CRYPTO_CASH = [
  { itemType: 'DEPOSIT_CASH', icon: 'deposit_cash' },
  ...AFTER_THE_CASH_DEPOSIT,
] as const;

export const TRANSFER_ACTIONS_USD_CASH = [
  { itemType: 'DEPOSIT_USD', icon: 'deposit' },
  ...AFTER_THE_CASH_DEPOSIT,
] as const;

type ListedAction = (typeof TRADING_ACTIONS)[number];
/**
 * The table writes a category either bare or as a one-element array, and this matches both forms.
 * An action listed with two categories would fit neither, although the filter below would let it
 * through.
 */
type InCategory<Category> = Extract<ListedAction, { category: Category | readonly [Category] }>;

export type TradingAction = InCategory<'TRADING'> | typeof RECURRING_ACTION;

const inCategory = <Category extends ActionCategory>(category: Category) =>
  TRADING_ACTIONS.filter((action): action is InCategory<Category> =>
    [action.category].flat().includes(category),
  );

/** Only a buy can recur, and futures have orders of their own. */
export function getTradingActions(
  { orderType, asset }: ActionPanelParams,
  { putsRecurringSecond }: { putsRecurringSecond: boolean },
): TradingAction[] {
  const actions: TradingAction[] = inCategory('TRADING').filter(({ itemType }) => {
    // The order of the checks matters. A buy passes first, a recurring order then drops everything
    // else, and a custom order keeps SELL and, where the asset allows it, CONVERT. PREDICT gets
    // past the last line only when no order type is set.
    if (itemType === 'BUY') return true;
    if (orderType === 'recurring') return false;
    if (itemType === 'CONVERT') return !asset || isConvertDefineSupportedAsset(asset);
    return itemType === 'SELL' || !orderType;
  });
  // BUY comes first in the table and is never filtered out, so index 1 is the place right after
  // it. Once an order type is chosen, the row that would choose one is left out.
  if (!orderType) actions.splice(putsRecurringSecond ? 1 : actions.length, 0, RECURRING_ACTION);
  return actions;
}

/**
 * Any other string, such as the value for a customer outside the experiment, gets DEPOSIT,
 * WITHDRAW and TRANSFER. The control group's list has no TRANSFER.
 */
export function getTransferActions(variant: string) {
  if (variant === 'A') return TRANSFER_ACTIONS_CRYPTO_CASH;
  if (variant === 'B') return TRANSFER_ACTIONS_USD_CASH;
  return variant === 'CONTROL' ? TRANSFER_ACTIONS : inCategory('TRANSFER');
}

export type TransferAction = ReturnType<typeof getTransferActions>[number]['itemType'];
