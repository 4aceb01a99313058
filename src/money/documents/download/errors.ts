/*
 * Gives a failed download a code that its caller can turn into a message. A rejected request goes
 * through explainRefusal, which always throws, and whoever catches the error asks
 * isDocumentCenterException whether there is a code to read.
 */
import { isZwebRequestError } from '@frontend/zweb-request';

export const DocumentCenterErrorCode = {
  insufficientPermissions: 'DC-001',
  emptyFile: 'DC-002',
} as const;
export type DocumentCenterErrorCode =
  (typeof DocumentCenterErrorCode)[keyof typeof DocumentCenterErrorCode];

export class DocumentCenterException extends Error {
  override readonly name = 'DocumentCenterException';
  readonly code: DocumentCenterErrorCode;

  constructor(message: string, code: DocumentCenterErrorCode) {
    super(message);
    this.code = code;
  }
}

export function isDocumentCenterException(value: unknown): value is DocumentCenterException {
  // Object() turns null and undefined into an empty object, so this can't throw whatever was
  // caught.
  const { code, name } = Object(value);
  return Boolean(code) && name === 'DocumentCenterException';
}

/** Throws a refusal as the centre's own exception, and any other error as it is. */
export function explainRefusal(error: unknown): never {
  // Either sign is enough: the HTTP status, or the type of the first zweb error.
  const isRefused =
    isZwebRequestError(error) &&
    (error.response?.status === 403 || error.zwebErrors?.[0]?.type === 'Permission denied');
  if (!isRefused) throw error;
  const code = DocumentCenterErrorCode.insufficientPermissions;
  throw new DocumentCenterException('The customer may not read documents', code);
}
