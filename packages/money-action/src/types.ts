import type { QueryKey } from '@tanstack/react-query';

export type Succeeded<Result> = { status: 'succeeded'; result: Result };

/** It is certain that no money moved, so the customer may try again. */
export type Failed = { status: 'failed'; error: unknown };

/** Money may have moved. With `wasAccepted` the backend has the order, and is only slow to end it. */
export type Unknown = { status: 'unknown'; wasAccepted: boolean };

/** What one answer of the backend says. Whatever is not known to be terminal is `pending`. */
export type Verdict<Result, Reference = string> =
  Succeeded<Result> | Failed | { status: 'pending'; reference?: Reference };

/** There is no trace of the action, and it may still arrive: only where it was refused has it failed. */
export type Missing = { status: 'missing' };

/**
 * There is no trace of the action, and a late request can do no harm, because it is named alike when
 * sent again, or was withdrawn by the reading.
 */
export type NotMade = { status: 'notMade'; error: unknown };

/** Without a trace it may be on its way, or the copy that was read may lag: one reading proves nothing. */
export type Reading<Result, Reference = string> = Verdict<Result, Reference> | Missing | NotMade;

export type MoneyOutcome<Result> = Succeeded<Result> | Failed | Unknown;

export type MoneyState<Result> =
  { status: 'idle' | 'submitting' | 'confirming' } | MoneyOutcome<Result>;

export interface StatusReading {
  /** Counts from 1. */
  attempt: number;
  /** False when the answer to the submit was lost: the order may never have arrived. */
  wasAccepted: boolean;
  /** Whether `notMade` now fails the action. What a reading withdraws for good may wait until then. */
  isDecisive: boolean;
}

/** A stored value of the customer, or a place in one. */
export interface UnsettledRecord<Reference> {
  get: () => Reference | null;
  set: (reference: Reference) => void;
  reset: () => void;
}

export interface MoneyActionOptions<Input, Result, Reference = string> {
  /** Call the operation's plain function: a mutation would wait offline, and send much later. */
  submit: (input: Input) => Promise<Verdict<Result, Reference>>;
  /** What names the action before it is sent (a quote's id, a nonce), to find it by afterwards. */
  referenceOf?: (input: Input) => Reference;
  /** For an action that only the backend can name. Where this fails, nothing has been sent. */
  prepare?: (input: Input) => Promise<Reference>;
  /**
   * Gives what is on record, `missing` or `notMade`, and throws where it can't tell. Without it, or
   * without a reference, a lost answer is unknown at once.
   */
  readStatus?: (
    reference: Reference,
    reading: StatusReading,
  ) => Promise<Reading<Result, Reference>>;
  /** Whether an error of `submit` proves that nothing happened; `isRefusal` unless given. */
  isRefusal?: (error: unknown) => boolean;
  /** Whether a reading's error tells that money has moved all the same: no refusal of a copy hides that. */
  isHalfway?: (error: unknown) => boolean;
  /** Cache keys of what else it changes: the portfolio and its history are always refreshed. */
  refreshes?: readonly QueryKey[];
  /** Holds the reference while the outcome is open, for `resume` after a restart. */
  unsettled?: UnsettledRecord<Reference>;
  /** Once for each outcome. */
  onOutcome?: (outcome: MoneyOutcome<Result>) => void;
  pollIntervalMs?: number;
  /** For how long the status is read before the outcome counts as unknown. */
  patienceMs?: number;
}

/** Each call gives the outcome, or nothing when it was ignored. */
export interface MoneyAction<Input, Result, Reference = string> {
  getState: () => MoneyState<Result>;
  subscribe: (listener: () => void) => () => void;
  /** Ignored unless the action is idle or has failed. */
  submit: (input: Input) => Promise<MoneyOutcome<Result> | undefined>;
  /** Reads the status, and sends nothing: of the given action, this one, or the stored one. */
  resume: (reference?: Reference) => Promise<MoneyOutcome<Result> | undefined>;
  /** The customer has seen the outcome, and may begin another action. Ignored while busy. */
  reset: () => void;
}

export const isMoneyActionBusy = ({ status }: MoneyState<unknown>) =>
  status === 'submitting' || status === 'confirming';
