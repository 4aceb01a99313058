interface Failure {
  message?: string;
}

/** After any of these the venue no longer knows the session. */
export const sessionKickingErrors: ReadonlySet<string> = new Set([
  'API:Invalid key',
  'General:Invalid CSRF',
  'General:No session',
  'General:Invalid session',
  'Session:Invalid session',
  'Session:Session expired',
  'Session:No session',
]);

export const isSessionBlocked = ({ message }: Failure): boolean =>
  message === 'Risk:Session blocked';

export const isErrorFalsySession = (error: Failure): boolean =>
  sessionKickingErrors.has(error.message ?? '') || isSessionBlocked(error);
