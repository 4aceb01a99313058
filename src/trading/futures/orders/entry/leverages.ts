import { DEFAULT_LEVERAGE } from '../../../../markets/futures';

const OFFERED = [1, 2, 3, 5, 10, 20, 25, 50, 100];

interface Leveraged {
  marginLevels?: readonly { initialMargin: number }[];
}

/**
 * Those that the instrument has a level for, up to what the customer may take. Of one that tells no
 * levels nobody knows the highest, and the usual one is sure to do.
 */
export function listLeverages(instrument: Leveraged | null, most: number): number[] {
  const levels = instrument?.marginLevels ?? [];
  const highest = most || DEFAULT_LEVERAGE;
  const known = OFFERED.filter(
    (leverage) =>
      leverage <= highest &&
      (levels.length === 0 || levels.some(({ initialMargin }) => initialMargin <= 1 / leverage)),
  );
  return known.length > 0 ? known : [Math.min(DEFAULT_LEVERAGE, highest)];
}

/** The nearest that is offered, and no more than was asked for where that is possible. */
export const toOfferedLeverage = (wanted: number, offered: readonly number[]): number =>
  offered.findLast((leverage) => leverage <= wanted) ?? offered[0] ?? wanted;
