import type { ApiError } from '@frontend/zweb-request';

export interface ErrorEntry extends ApiError {
  /** "E" for an error that no other request of the customer will get around. */
  severity?: string;
}

interface RefusalDetails extends Omit<ErrorEntry, 'type'> {
  status?: number;
  /** Some refusals carry a result beside their errors. */
  result?: unknown;
}

/** Thrown by a handler to answer with the backend's error list. */
export class Refusal extends Error {
  readonly status: number;
  readonly result: unknown;
  readonly errors: ErrorEntry[];

  constructor(type: string, { status = 400, result, msg = type, ...entry }: RefusalDetails = {}) {
    super(type);
    this.status = status;
    this.result = result;
    this.errors = [{ type, msg, ...entry }];
  }
}

export const invalid = (field: string, msg?: string) =>
  new Refusal('Invalid arguments', { field, msg });
