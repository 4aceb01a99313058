/*
 * Offers withdrawals as MoneyGram cash in the United States and Mexico.
 */
import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import { requireAsset } from '../../market/prices';
import type { FundingMethod } from './method';
import { livesIn } from './regions';

/**
 * The terms are in the currency paid out: the Mexican minimum of 400 and fee of 70 are pesos,
 * though heldIn takes the money from dollars.
 */
const cashPickup = (
  country: string,
  asset: string,
  terms: Pick<FundingMethod, 'minimum' | 'rolling' | 'fee' | 'heldIn'>,
): FundingMethod => ({
  direction: 'withdraw',
  asset: requireAsset(asset),
  name: METHOD_NAMES.MONEYGRAM,
  sortWeight: 20,
  isOfferedTo: livesIn(country),
  ...terms,
});

/** Cash in the customer's own country, sent in dollars. */
export const MONEYGRAM_METHODS: readonly FundingMethod[] = [
  cashPickup('US', 'USD', { minimum: '20', rolling: { 24: '2500' }, fee: '3.99' }),
  cashPickup('MX', 'MXN', {
    minimum: '400',
    rolling: { 24: '45000' },
    fee: '70',
    heldIn: [requireAsset('USD')],
  }),
];
