import { isZwebRequestError } from '@frontend/zweb-request';
import { OrvaxHttpError } from './errors';

export class OrvaxCommandClientError extends Error {
  override readonly name: string = 'OrvaxCommandClientError';
}

export class OrvaxUnsupportedCommandError extends OrvaxCommandClientError {
  override readonly name = 'OrvaxUnsupportedCommandError';

  constructor(command: string) {
    super(`Orvax does not support "${command}".`);
  }
}

/** Statuses with which a backend asks to be tried again. */
const PASSING_REFUSALS = [408, 425, 429];

function getStatus(failure: unknown): number | undefined {
  if (failure instanceof OrvaxHttpError) return failure.status;
  return isZwebRequestError(failure) ? failure.response?.status : undefined;
}

/** Whether the backend has answered that it will not, so that asking again changes nothing. */
export function isRefusal(failure: unknown): boolean {
  if (failure instanceof OrvaxUnsupportedCommandError) return true;
  const status = getStatus(failure) ?? 0;
  return status >= 400 && status < 500 && !PASSING_REFUSALS.includes(status);
}

export const UNREACHABLE_ERROR = {
  code: 'network_unavailable',
  message: 'Orvax could not be reached. Check your connection and try again.',
  retryable: true,
};

/** Turns any failure of a command into what the chat shows. */
export function mapCommandError(failure: unknown) {
  if (isRefusal(failure)) {
    return {
      code: 'turn_failed',
      message: 'Orvax could not accept this. Start a new message.',
      retryable: false,
    };
  }
  if (getStatus(failure) !== undefined || failure instanceof OrvaxCommandClientError) {
    return {
      code: 'turn_failed',
      message: 'Orvax is having trouble right now. Try again in a moment.',
      retryable: true,
    };
  }
  return UNREACHABLE_ERROR;
}
