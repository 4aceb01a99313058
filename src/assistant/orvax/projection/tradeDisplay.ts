import { parseDecimal, toPlainText } from '@frontend/formatting-core';
import type { ApprovalMoneyValue, TradeSide } from '../runtime/types';
import type { ProjectionContext } from './meta';
import type { DisplaySide, TradeDetail, TradeQuote } from './types';

type IsFiat = ProjectionContext['isFiatAsset'];

const MOST_DECIMALS = 8;

/** Money for money and crypto for crypto are conversions, whatever the agent calls them. */
export const deriveTradeApprovalDisplaySide = (
  side: TradeSide,
  isSpendFiat?: boolean,
  isReceiveFiat?: boolean,
): DisplaySide => (isSpendFiat !== undefined && isSpendFiat === isReceiveFiat ? 'convert' : side);

/** Which of the two assets is the one that is bought or sold. */
export function resolveTradeReviewBaseAsset(
  spend: { asset: string },
  receive: { asset: string },
  side: TradeSide,
  isFiatAsset: IsFiat,
): string {
  const isSpendFiat = isFiatAsset?.(spend.asset) ?? false;
  const isReceiveFiat = isFiatAsset?.(receive.asset) ?? false;
  const isSpendTraded = isSpendFiat === isReceiveFiat ? side === 'sell' : isReceiveFiat;
  return (isSpendTraded ? spend : receive).asset.toUpperCase();
}

/** What the traded amount is worth, where the price is in another asset. */
export function deriveApprovalEquivalents(
  { spend, receive, unitPrice }: TradeQuote,
  side: TradeSide,
  isFiatAsset: IsFiat,
) {
  const base = resolveTradeReviewBaseAsset(spend, receive, side, isFiatAsset);
  const toWorth = ({ amount, asset }: ApprovalMoneyValue): ApprovalMoneyValue | undefined => {
    const price = parseDecimal(unitPrice?.amount);
    if (!unitPrice || !price || asset.toUpperCase() !== base || unitPrice.asset === asset) {
      return undefined;
    }
    const worth = parseDecimal(amount)?.mul(price).toDecimalPlaces(MOST_DECIMALS);
    const text = toPlainText(worth);
    return text === undefined ? undefined : { amount: text, asset: unitPrice.asset };
  };
  return { spendEquivalent: toWorth(spend), receiveEquivalent: toWorth(receive) };
}

export function deriveApprovalDetails({ unitPrice, fee, total }: TradeQuote): TradeDetail[] {
  const rows = [
    { label: 'PRICE', value: unitPrice },
    { label: 'FEE', value: fee },
    { label: 'TOTAL', value: total },
  ] as const;
  return rows.flatMap(({ label, value }) => (value ? [{ label, value }] : []));
}

/** All that a card shows of one trade, from its quote. */
export function describeTrade(quote: TradeQuote, side: TradeSide, isFiatAsset: IsFiat) {
  const details = deriveApprovalDetails(quote);
  return {
    side,
    displaySide: deriveTradeApprovalDisplaySide(
      side,
      isFiatAsset?.(quote.spend.asset),
      isFiatAsset?.(quote.receive.asset),
    ),
    ...deriveApprovalEquivalents(quote, side, isFiatAsset),
    details: details.length > 0 ? details : undefined,
  };
}

/** Selling is what brings money for something else. */
export const inferSide = (
  spend: { asset: string },
  receive: { asset: string },
  isFiatAsset: IsFiat,
): TradeSide => (isFiatAsset?.(receive.asset) && !isFiatAsset(spend.asset) ? 'sell' : 'buy');
