import { calculateAvailableToBorrow, parseOptionalNumber } from '@frontend/consumer-loans';
import { toPlainText } from '@frontend/formatting-core';
import type { BorvikOffer, LoanTerms } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';

export const findOfferForAsset = (offers: readonly BorvikOffer[] | undefined, asset: string) =>
  offers?.find((offer) => offer.asset === asset);

/** As a fraction: 0.125 for "12.5". */
export function parseRatePercent(text: string | undefined): number | undefined {
  const percent = parseOptionalNumber(text);
  return percent === undefined ? undefined : Decimal.div(percent, 100).toNumber();
}

export const parseNumberOrZero = (text: string | undefined) => parseOptionalNumber(text) ?? 0;

export function deriveChartStartDay(value: number | string | undefined): number | undefined {
  const day = value === undefined ? Number.NaN : Number(value);
  return Number.isFinite(day) ? day : undefined;
}

/** The rate of each term, by its days. A point without a rate leaves a gap. */
export function mapRateChartToDurationMap(
  points: LoanTerms['chart'],
  startDay: number | undefined,
): Record<number, number> | undefined {
  if (!points || startDay === undefined) return undefined;
  const entries = points.flatMap(({ data }, index) => {
    const rate = parseRatePercent(data?.rate);
    return rate === undefined ? [] : [[startDay + index, rate] as const];
  });
  return entries.length > 0 ? Object.fromEntries(entries) : undefined;
}

/** Keeps a little back, so that a price which moves on does not refuse the largest loan. */
export function applyLoanMaxAmountBuffer(
  maximum: string | undefined,
  factor = 0.98,
): string | undefined {
  const amount = parseOptionalNumber(maximum);
  return amount === undefined ? undefined : toPlainText(Decimal.mul(amount, factor).floor());
}

/** What all loans together may come to, and what is left of it in whole money. */
export function getLoanLimits(maximum: string | undefined, borrowed: number) {
  const limit = parseOptionalNumber(applyLoanMaxAmountBuffer(maximum));
  return limit === undefined
    ? undefined
    : { limit, available: Math.floor(calculateAvailableToBorrow(limit, borrowed)) };
}
