import type { ValidationError } from '@frontend/cts-core';
import { useEffect, useState } from 'react';

const SETTLE_MS = 800;

export type FormErrors = Partial<Record<string, ValidationError[]>> | undefined;

function withoutMinimum(errors: FormErrors): FormErrors {
  const { amount = [], ...others } = errors ?? {};
  const kept = amount.filter(({ name }) => name !== 'MinimumValidationError');
  if (kept.length === amount.length) return errors;
  if (kept.length > 0) return { ...others, amount: kept };
  return Object.keys(others).length > 0 ? others : undefined;
}

/** Every amount begins too small, so that is said only once the customer has stopped typing. */
export function useDelayedMinimumAmountFeedback({
  sanitizedAmount,
  errors,
  instantOrdersLimitsError,
  prospectiveQuoteError,
}: {
  sanitizedAmount: string;
  errors: FormErrors;
  instantOrdersLimitsError?: Error | null;
  prospectiveQuoteError?: Error | null;
}) {
  const [settled, setSettled] = useState(sanitizedAmount);
  useEffect(() => {
    if (!sanitizedAmount) return setSettled('');
    const timer = setTimeout(() => setSettled(sanitizedAmount), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [sanitizedAmount]);

  const isAmountInputSettled = !sanitizedAmount || sanitizedAmount === settled;
  const forFeedback = (error: Error | null | undefined) =>
    !isAmountInputSettled && error?.name === 'QuantityTooSmallError' ? undefined : error;
  return {
    errorsForFeedback: isAmountInputSettled ? errors : withoutMinimum(errors),
    instantOrdersLimitsErrorForFeedback: forFeedback(instantOrdersLimitsError),
    prospectiveQuoteErrorForFeedback: forFeedback(prospectiveQuoteError),
    isAmountInputSettled,
  };
}
