import { isZwebRequestError } from '@frontend/zweb-request';
import { t } from '../texts';
import { OrvaxHttpError, OrvaxSilenceError } from './errors';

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

/** Whether the customer has waited for it until time was up. */
export const isSilence = (failure: unknown): boolean =>
  failure instanceof OrvaxSilenceError ||
  (isZwebRequestError(failure) && failure.reason === 'timeout');

/** Whether the backend has dropped the conversation. Everything after it needs a new one. */
export const isGone = (failure: unknown): boolean => [404, 410].includes(getStatus(failure) ?? 0);

/** Turns any failure of a command into what the chat shows. */
export function mapCommandError(failure: unknown) {
  const code = 'turn_failed';
  if (isGone(failure)) return { code, message: t('ORVAX_CHAT.ERROR.GONE'), retryable: true };
  if (isRefusal(failure)) {
    return { code, message: t('ORVAX_CHAT.ERROR.REFUSED'), retryable: false };
  }
  if (getStatus(failure) !== undefined || failure instanceof OrvaxCommandClientError) {
    return { code, message: t('ORVAX_CHAT.ERROR.TROUBLE'), retryable: true };
  }
  return {
    code: 'network_unavailable',
    message: t('ORVAX_CHAT.ERROR.UNREACHABLE'),
    retryable: true,
  };
}
