import { type FormattableAsset, useFormattedAsset } from '@frontend/formatting-core';
import { roundCharge } from '@frontend/trading-utils';
import { type EquityFee, selectResult, useGetEquityFees } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';

export const useFormattedFee = (amount: string | number | undefined, asset: FormattableAsset) =>
  useFormattedAsset(amount, asset, { decimals: 'asset' });

interface EquityTrade {
  tradeType: string;
  spendAmount: string;
  receiveAmount: string;
}

const FEES_OF_A_SALE = ['sec', 'taf'];
const CENTS = 2;

/** Unrounded, in the backend's order. A buy has none. */
export const computeEquityFees = (
  fees: Record<string, EquityFee>,
  { tradeType, spendAmount: shares, receiveAmount: proceeds }: EquityTrade,
) =>
  Object.entries(fees)
    .filter(([name]) => tradeType !== 'buy' && FEES_OF_A_SALE.includes(name))
    .map(([name, { fee_type, fee: rate, min, max, asset, asset_class }]) => {
      const plain = Decimal.mul(fee_type === 'per_base' ? shares : proceeds, rate);
      const capped = Decimal.min(plain, max ?? plain);
      const fee = Decimal.max(capped, min ?? capped).toNumber();
      return [name.toUpperCase(), { asset, asset_class, fee }] as const;
    });

/** What a sale is charged: all of them together, rounded as the backend does. */
export const sumEquityFees = (fees: ReturnType<typeof computeEquityFees>) =>
  roundCharge(Decimal.sum(0, ...fees.map(([, { fee }]) => fee)), CENTS);

/** Where they aren't asked for, the rates of another sale may be there all the same. */
export const useEquityFees = ({ enabled = true, ...trade }: EquityTrade & { enabled?: boolean }) =>
  useGetEquityFees({
    options: {
      enabled,
      select: (answer) =>
        enabled ? computeEquityFees(selectResult(answer).fees, trade) : undefined,
    },
  });
