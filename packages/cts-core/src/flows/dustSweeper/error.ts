/*
 * Adds two error kinds to the shared trade errors, with a parser that ties each to its text,
 * "Nothing to sweep" or "Sweep cooldown".
 */
import { createErrorParser } from '../../util';
import { errorKind, parserOf } from '../../util/errorKinds';

export * from '../../tradeErrors';

export class NothingToSweepError extends errorKind('NothingToSweepError') {}

/** Dust can be swept once a day. */
export class SweepCooldownError extends errorKind('SweepCooldownError') {}

export const parseDustSweepError = createErrorParser(
  parserOf('Nothing to sweep', NothingToSweepError),
  parserOf('Sweep cooldown', SweepCooldownError),
);
