import { Decimal } from 'decimal.js';

/** Cut toward zero to two digits: 1234.5 gives 1200. */
export const beautifyValue = (value: number): number =>
  new Decimal(value).toSignificantDigits(2, Decimal.ROUND_DOWN).toNumber();

interface GraphRange {
  underlyingPrice: number;
  strikePrice: number;
  breakevenPrice: number;
  count?: number;
  /** A share of the underlying price, added at both ends. */
  bufferPercentage?: number;
}

/** Where a graph of profit and loss is computed: in readable steps, and at the three prices. */
export function getOptionsGraphPricePoints({
  underlyingPrice,
  strikePrice,
  breakevenPrice,
  count = 200,
  bufferPercentage = 0.1,
}: GraphRange): { pricePoints: number[]; step: number } {
  const buffer = new Decimal(underlyingPrice).times(bufferPercentage);
  const low = Decimal.min(underlyingPrice, strikePrice).minus(buffer);
  const high = Decimal.max(underlyingPrice, strikePrice).plus(buffer);
  const start = beautifyValue(low.toNumber());
  const step = beautifyValue(high.minus(low).div(count).toNumber());
  const grid = Array.from({ length: count }, (_unused, index) =>
    new Decimal(step).times(index).plus(start).toNumber(),
  );
  const points = new Set([...grid, underlyingPrice, strikePrice, breakevenPrice]);
  return { pricePoints: [...points].sort((one, other) => one - other), step };
}
