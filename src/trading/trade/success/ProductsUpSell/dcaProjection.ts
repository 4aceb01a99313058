import type { DcaPoint } from '@frontend/design-system-ui-kit-mobile';
import type { TickHistory } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';

/** What buying for the same amount at each of the prices would have cost and been worth. */
export function projectRegularBuys(amount: Decimal, prices: TickHistory['data']): DcaPoint[] {
  let owned = new Decimal(0);
  return prices
    .filter(({ close }) => Number(close) > 0)
    .map(({ time, close }, index) => {
      owned = owned.plus(amount.div(close));
      return {
        x: Number(time),
        invested: amount.mul(index + 1).toNumber(),
        value: owned.mul(close).toNumber(),
      };
    });
}
