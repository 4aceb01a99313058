import type { PayPalState } from './payPalSlice';

export const mockPaypalState: PayPalState = {
  accounts: [
    {
      name: 'd•••@example.com',
      added_at: '2022-06-01',
      account_type: 'PayPalAccount',
      account_id: '5b0c8f3e-7a41-4d2b-9c66-0e1f2a3b4c5d',
      status: 'active',
    },
  ],
  depositAddress: {
    name: 'PayPal',
    asset: 'EUR',
    direct_funding: true,
    type_id: '12',
    type: 'Payment Processor',
    id: '44',
    limits: { minimum: '5.0000', maximum: '10000000.0000', asset: 'EUR' },
  },
  limits: {
    account_limits: {
      concurrent: { max: 10, used: 0 },
      rolling: { max: 50, used: 0, period_hours: 168 },
    },
    transaction_limits: { rolling: { max: 6, used: 2, period_hours: 720 } },
    deposit_limit: {
      max_per_deposit: 2000,
      rolling: { max: 10000, used: 9000, period_hours: 168 },
    },
  },
};
