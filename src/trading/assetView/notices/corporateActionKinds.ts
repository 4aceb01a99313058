/*
 * Gives a corporate action event its kind by running an ordered table of tests and taking the
 * first that passes. The kind's name then becomes part of the text keys in CorporateActions.
 */
import type { CorporateActionEvent } from '@frontend/zweb-internal-handlers';

type Event = Omit<CorporateActionEvent, 'id' | 'date'>;

const isMerger = ({ type }: Event) => type === 'merger-acquisition';

export const isDividend = ({ type }: Event) => type === 'dividend';
export const isStockSplit = ({ type }: Event) => type === 'stock-split';
/**
 * A value of 4 is a forward split. A value of 0.1 fails here and falls to the REVERSE_SPLIT row,
 * which takes the stock splits left over, so that row has to stay below this one.
 */
export const isForwardSplit = (event: Event) =>
  isStockSplit(event) && Number(event.adjustmentValue) >= 1;
export const isEarningsCall = ({ type, subtype, announceType }: Event) =>
  type === 'calendar' && subtype === 'earning' && announceType === 'conference-call';
export const isSymbolChange = ({ type, subtype }: Event) =>
  type === 'reference-change' && subtype === 'symbol';
/**
 * An amount without a currency doesn't count as cash. Such a merger is a STOCK_MERGER if it has
 * shares, and has no kind otherwise.
 */
export const isCashMerger = (event: Event) =>
  isMerger(event) && event.cash !== undefined && event.currencyCode !== undefined;
export const isStockMerger = (event: Event) => isMerger(event) && event.shares !== undefined;
export const isSpinoff = ({ type }: Event) => type === 'spinoff';

/** The first that fits holds. */
const KINDS = [
  ['DIVIDEND', isDividend],
  ['FORWARD_SPLIT', isForwardSplit],
  ['REVERSE_SPLIT', isStockSplit],
  ['EARNINGS_CALL', isEarningsCall],
  ['SYMBOL_CHANGE', isSymbolChange],
  ['CASH_AND_STOCK_MERGER', (event: Event) => isCashMerger(event) && isStockMerger(event)],
  ['CASH_MERGER', isCashMerger],
  ['STOCK_MERGER', isStockMerger],
  ['SPINOFF', isSpinoff],
] as const;

export type CorporateActionKind = (typeof KINDS)[number][0];

/** Nothing for what the app has no words for. */
export const getCorporateActionKind = (event: Event): CorporateActionKind | undefined =>
  KINDS.find(([, fits]) => fits(event))?.[0];
