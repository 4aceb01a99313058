import { isRecord } from '@frontend/guards';

/** The proof with which the issuer's page ends, and that only the backend can check. */
export function readPaRes(message: string): string | undefined {
  try {
    const answer: unknown = JSON.parse(message);
    return isRecord(answer) && typeof answer.paRes === 'string' ? answer.paRes : undefined;
  } catch {
    return undefined;
  }
}
