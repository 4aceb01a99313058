export interface SweepFacts {
  quoteError?: Error | null;
  executionError?: Error;
  isExpired: boolean;
  isLocked: boolean;
}

const EXPIRED = { text: 'DUST.ERROR.EXPIRED', remedy: 'newQuote' } as const;

const LOCKED = { text: 'PTL.ALERTS.USER_LOCKED.TITLE', remedy: 'support' } as const;

const KNOWN = new Map([
  ['SweepCooldownError', { text: 'DUST.ERROR.COOLDOWN', remedy: 'chooseAgain' } as const],
  ['NothingToSweepError', { text: 'DUST.ERROR.NOTHING', remedy: 'chooseAgain' } as const],
]);

/** Why the sweep can't be confirmed, and what helps. A quote that failed is never sent again. */
export function getSweepProblem({ quoteError, executionError, isExpired, isLocked }: SweepFacts) {
  if (isLocked) return LOCKED;
  if (quoteError)
    return (
      KNOWN.get(quoteError.name) ?? ({ text: 'DUST.ERROR.NO_QUOTE', remedy: 'newQuote' } as const)
    );
  if (executionError && executionError.name !== 'QuoteExpiredError')
    return (
      KNOWN.get(executionError.name) ?? ({ text: 'DUST.ERROR.FAILED', remedy: 'newQuote' } as const)
    );
  return executionError || isExpired ? EXPIRED : undefined;
}
