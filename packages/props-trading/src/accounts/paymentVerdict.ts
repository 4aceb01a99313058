/*
 * Translates a payment's status into the verdict that a money action works with.
 */
import type { Verdict } from '@frontend/money-action';

/** Of a purchase or a payout. */
export function toPaymentVerdict<Payment extends { status: string }>(
  payment: Payment,
): Verdict<Payment> {
  switch (payment.status) {
    case 'completed':
      return { status: 'succeeded', result: payment };
    case 'failed':
      return { status: 'failed', error: new Error('The payment has failed') };
    // A status not named above counts as pending, so an unfamiliar one is never taken for success
    // or failure.
    default:
      return { status: 'pending' };
  }
}
