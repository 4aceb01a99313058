import type { QueuedEquityOrder } from '@frontend/zweb-internal-handlers';

const OrderFlag = {
  VolumeIsInQuoteCurrency: 'viqc',
  FeeInBaseCurrency: 'fcib',
  FeeInQuoteCurrency: 'fciq',
} as const;

/** The order is for a sum of money, not for a number of shares. */
export const isVolumeInQuoteCurrency = ({ order_flags = [] }: QueuedEquityOrder): boolean =>
  order_flags.includes(OrderFlag.VolumeIsInQuoteCurrency);
