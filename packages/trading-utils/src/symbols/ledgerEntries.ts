/** What tells the kind of market that an entry of the account's ledger belongs to. */
export interface LedgerEntry {
  detail?: { class?: string };
  asset_class?: string;
  category?: string;
  wallet?: { type?: string };
}

const EQUITY_CLASSES: readonly unknown[] = ['equity', 'equity_pair'];
const EQUITY_CATEGORIES: readonly unknown[] = [
  'equity-trade',
  'equity-dividend',
  'equity-fee',
  'corporate-action',
  'trade-correction',
  'equity-adjustment',
  'equity-fpsl-reward',
];

export const isEquitiesLedger = ({ detail, asset_class, category }: LedgerEntry): boolean =>
  EQUITY_CLASSES.includes(detail?.class) ||
  EQUITY_CLASSES.includes(asset_class) ||
  EQUITY_CATEGORIES.includes(category);

export const isFcmFuturesLedger = ({ wallet }: LedgerEntry): boolean => wallet?.type === 'fcm';

export const isTokenizedEquitiesLedger = ({ asset_class }: LedgerEntry): boolean =>
  asset_class === 'tokenized_asset';
