import { Decimal } from 'decimal.js';

/** Reads the number that a text begins with. */
export function parseOptionalNumber(text: string | null | undefined): number | undefined {
  const number = Number.parseFloat(text ?? '');
  return Number.isFinite(number) ? number : undefined;
}

export const calculateAvailableToBorrow = (limit: number, used: number): number =>
  Decimal.max(0, Decimal.sub(limit, used)).toNumber();

export const capAvailableAmount = (max: number, available: number): number =>
  Math.min(max, available);

export const capUsdForFuturesSpotFunding = (amount: number, available?: number): number =>
  available === undefined || !Number.isFinite(available) || available < 0
    ? amount
    : Math.min(amount, available);

interface Maximums<Max> {
  max: Max;
  max_in_receive: string;
}

export function hasStringAmountBoundsCap(bounds: { max: string }, available: number): boolean {
  const max = parseOptionalNumber(bounds.max);
  return max !== undefined && available < max;
}

/** What is received shrinks in step with what may be spent. */
export const scaleCappedReceiveAmount = (maximum: number, capped: number, receive?: number) =>
  receive === undefined || maximum <= 0 || capped >= maximum
    ? receive
    : Decimal.mul(receive, capped).div(maximum).toNumber();

export function capEquityAmountBounds(
  { max, max_in_receive }: Maximums<number>,
  available: number,
): Maximums<number> {
  const capped = capAvailableAmount(max, available);
  const receive = parseOptionalNumber(max_in_receive);
  const scaled = scaleCappedReceiveAmount(max, capped, receive);
  const isScaled = scaled !== undefined && scaled !== receive;
  return {
    max: capped,
    max_in_receive: isScaled ? new Decimal(scaled).toFixed() : max_in_receive,
  };
}

export function capStringAmountBounds(
  bounds: Maximums<string>,
  available: number,
): Maximums<string> {
  const max = parseOptionalNumber(bounds.max);
  if (max === undefined) return bounds;
  const { max_in_receive } = bounds;
  // An uncapped maximum keeps its text, which may have more digits than a number holds.
  if (available >= max) return { max: bounds.max, max_in_receive };
  const capped = capEquityAmountBounds({ max, max_in_receive }, available);
  return { ...capped, max: new Decimal(capped.max).toFixed() };
}
