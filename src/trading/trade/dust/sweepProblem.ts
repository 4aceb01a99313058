/**
 * Maps a failed or expired sweep to a text key and a remedy, which ReviewStep turns into its
 * notice and main button. Quote errors come first, then execution errors, then expiry.
 */
export interface SweepFacts {
  quoteError?: Error | null;
  executionError?: Error;
  isExpired: boolean;
}

const EXPIRED = { text: 'DUST.ERROR.EXPIRED', remedy: 'newQuote' } as const;

const KNOWN = new Map([
  ['SweepCooldownError', { text: 'DUST.ERROR.COOLDOWN', remedy: 'chooseAgain' } as const],
  ['NothingToSweepError', { text: 'DUST.ERROR.NOTHING', remedy: 'chooseAgain' } as const],
]);

/** Why the sweep can't be confirmed, and what helps. A quote that failed is never sent again. */
export function getSweepProblem({ quoteError, executionError, isExpired }: SweepFacts) {
  if (quoteError)
    return (
      KNOWN.get(quoteError.name) ?? ({ text: 'DUST.ERROR.NO_QUOTE', remedy: 'newQuote' } as const)
    );
  if (executionError && executionError.name !== 'QuoteExpiredError')
    return (
      KNOWN.get(executionError.name) ?? ({ text: 'DUST.ERROR.FAILED', remedy: 'newQuote' } as const)
    );
  // An execution error that gets here can only be QuoteExpiredError, so it reads the same as a
  // quote that ran out unsent.
  return executionError || isExpired ? EXPIRED : undefined;
}
