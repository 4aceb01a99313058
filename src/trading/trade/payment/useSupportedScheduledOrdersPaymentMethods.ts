/*
 * Gives the payment method types for scheduled orders, leaving out `achPlaid` unless the
 * experiment's value is an array that contains 'CM'.
 */
import { useFundingExperiment } from '@frontend/funding-sdk';
import { SCHEDULED_ORDERS_PAYMENT_METHODS } from './methods';

const WITHOUT_BANK = SCHEDULED_ORDERS_PAYMENT_METHODS.filter((type) => type !== 'achPlaid');

export function useSupportedScheduledOrdersPaymentMethods(): readonly string[] {
  const apps: unknown = useFundingExperiment('unifiedRecurringPlaidAch');
  return Array.isArray(apps) && apps.includes('CM')
    ? SCHEDULED_ORDERS_PAYMENT_METHODS
    : WITHOUT_BANK;
}
