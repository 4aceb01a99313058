/*
 * Turns one transaction into the title, icon, figures and tone that a row shows, with no React and
 * no stored state. The SDK's grouping picks an entry in `LOOKS`. That entry's title decides
 * whether the row can be a payment to or from someone, and its `isInternal` whether the main
 * figure carries a sign. `toFigures` then settles on one or two amounts, and `toneOf` judges by
 * the first of them, so it has to run after.
 */
import type { IconComponent } from '@frontend/design-system-core';
import {
  BalanceMargin,
  Borrow,
  CreditCard,
  Gift,
  Nft,
  Perps,
  Send,
  Subscription,
  Trophy,
  User,
  VorlanPlus,
} from '@frontend/design-system-icons';
import { getCommonAssetName } from '@frontend/formatting-core';
import type { TextKey } from '@frontend/monorepo-intl-legacy';
import {
  type ConsolidatedTransactionAmountDetail,
  type ConsolidatedTransactionTypeGrouping,
  getConsolidatedTransactionTypeGrouping,
  type TransactionListItem,
} from '@frontend/portfolio-sdk';
import { isVorlanPlusSubscription } from '../../../customer/membershipStatus';
import type { transactionRowTexts } from './texts';

/**
 * Cuts the common prefix off a text key, so `TRANSACTIONS.TITLES.SENT` becomes `SENT` and a title
 * without a text does not compile. `describeTransaction` puts the prefix back.
 */
type Title<Key> = Key extends `TRANSACTIONS.TITLES.${infer Name}` ? Name : never;

type Described = Omit<TransactionListItem, 'raw'>;

interface Look {
  title: Title<TextKey<typeof transactionRowTexts>>;
  /** In place of the asset's. */
  icon?: IconComponent;
  /** The money stays the customer's, so it neither came nor went. */
  isInternal?: boolean;
}

/**
 * Being a full `Record`, this stops compiling when the SDK's type gains a grouping that has no
 * look here.
 */
const LOOKS: Record<ConsolidatedTransactionTypeGrouping, Look> = {
  buy: { title: 'BUY' },
  recurring_buy: { title: 'BUY' },
  sell: { title: 'SELL' },
  convert: { title: 'CONVERT' },
  convert_to: { title: 'CONVERT' },
  trade: { title: 'TRADE' },
  rebalance: { title: 'REBALANCE', isInternal: true },
  unspecified: { title: 'TRADE' },
  margin_buy: { title: 'MARGIN_BUY', icon: BalanceMargin },
  margin_sell: { title: 'MARGIN_SELL', icon: BalanceMargin },
  nft_buy: { title: 'BUY', icon: Nft },
  nft_sell: { title: 'SELL', icon: Nft },
  deposit: { title: 'DEPOSIT' },
  withdrawal: { title: 'WITHDRAWAL' },
  transfer: { title: 'TRANSFER', icon: Send },
  sent: { title: 'SENT', icon: Send },
  received: { title: 'RECEIVED', icon: User },
  earn_allocation: { title: 'EARN_ALLOCATION', isInternal: true },
  earn_deallocation: { title: 'EARN_DEALLOCATION', isInternal: true },
  earn_reward: { title: 'EARN_REWARD' },
  vault_deposit: { title: 'VAULT_DEPOSIT', isInternal: true },
  vault_withdrawal: { title: 'VAULT_WITHDRAWAL', isInternal: true },
  vault_ejection: { title: 'VAULT_EJECTION', isInternal: true },
  reward: { title: 'REWARD', icon: Gift },
  stock_lending: { title: 'STOCK_LENDING' },
  loan: { title: 'LOAN', icon: Borrow },
  loan_repayment: { title: 'LOAN_REPAYMENT', icon: Borrow },
  dividend: { title: 'DIVIDEND' },
  stock_transfer: { title: 'STOCK_TRANSFER' },
  stock_split: { title: 'STOCK_SPLIT' },
  corporate_action: { title: 'CORPORATE_ACTION' },
  card: { title: 'CARD', icon: CreditCard },
  bixo_card: { title: 'CARD', icon: CreditCard },
  // Its sign alone tells whether a position has taken it or returned it.
  futures_transfer: { title: 'FUTURES_TRANSFER', icon: Perps },
  prop_challenge: { title: 'PROP_CHALLENGE', icon: Trophy },
  subscription: { title: 'SUBSCRIPTION', icon: Subscription },
};

/**
 * Used when the SDK gives no grouping, and also when it gives one at run time that `LOOKS` lacks.
 */
const UNKNOWN: Look = { title: 'OTHER' };

/** What a payment's title says about its direction. */
const PAYMENT_SIDES: Partial<Record<Look['title'], 'sent' | 'received'>> = {
  SENT: 'sent',
  RECEIVED: 'received',
};

/**
 * `isSigned` governs only how the amount is written. The amount itself keeps its minus, which
 * `isOutgoing` reads.
 */
export interface Figure extends ConsolidatedTransactionAmountDetail {
  isSigned: boolean;
}

const isOutgoing = ({ amount }: ConsolidatedTransactionAmountDetail) => amount.startsWith('-');

/** The other side of an exchange has its sign. A worth has none, and never repeats the amount. */
function toFigures({ primary, secondary }: Described, look: Look): [Figure, Figure?] {
  // A bundle with a second amount shows that one alone, in first place. Without one, the bundle
  // goes through the steps below.
  if (primary.class === 'bundle' && secondary) {
    return [{ ...secondary, isSigned: !look.isInternal }];
  }
  const figure = { ...primary, isSigned: !look.isInternal };
  if (!secondary) return [figure];
  // Opposite signs mean an exchange: -1.50 SOL with 210 USD shows both, each signed. Equal signs
  // mean a worth: -60 of a coin with -55 USD shows the second unsigned. If equal signs also share
  // an asset, the second is dropped, whereas a split of +20 and -10 of one stock keeps both.
  const isOtherSide = isOutgoing(primary) !== isOutgoing(secondary);
  if (!isOtherSide && secondary.asset === primary.asset) return [figure];
  return [figure, { ...secondary, isSigned: isOtherSide }];
}

/**
 * Only money that has arrived is positive. A pending deposit stays `primary`, and so does an
 * internal move, because its figure is unsigned.
 */
function toneOf({ status }: Described, figure: Figure) {
  if (status === 'failed') return 'dimmed';
  const hasArrived = status === 'successful' && figure.isSigned && !isOutgoing(figure);
  return hasArrived ? 'positive' : 'primary';
}

/** How a transaction reads in a row, and at the top of its receipt. */
export function describeTransaction(row: Described) {
  const grouping = getConsolidatedTransactionTypeGrouping(row);
  const look = (grouping && LOOKS[grouping]) ?? UNKNOWN;
  // The title and the icon both follow this asset, which need not be the one in the figure.
  const subject = row.trigger_asset ?? row.primary;
  const name = row.side === 'received' ? row.sender : row.recipient;
  const side = PAYMENT_SIDES[look.title];
  // The titles for sent and received need a name. Without one the row is titled as a transfer and
  // has no `payment`, so its icon comes from the look instead of an avatar.
  const isNameless = side && !name;
  const [figure, secondFigure] = toFigures(row, look);
  // `as const` keeps `titleKey` a union of known keys; as a plain string it would lose the check
  // against the texts. In `asset`, `||` passes over an empty bundle id or name too.
  return {
    titleKey: `TRANSACTIONS.TITLES.${isNameless ? 'TRANSFER' : look.title}`,
    titleValues: { asset: getCommonAssetName(subject.asset), name: name ?? '' },
    /** Says more than any title of ours. */
    ownTitle: row.merchant,
    icon: isVorlanPlusSubscription(row) ? VorlanPlus : look.icon,
    broker: row.brokerName,
    /** From or to a person, or the customer's account in the pay app. */
    payment: side && name ? { name, side } : undefined,
    asset: {
      asset: row.bundle?.id || row.bundle?.name || subject.asset,
      assetClass: subject.class,
    },
    figure,
    secondFigure,
    tone: toneOf(row, figure),
  } as const;
}
