import {
  type ApiError,
  isZwebRequest2025ErrorResponse,
  isZwebRequestError,
} from '@frontend/zweb-request';
import { UploadDocumentError } from './errors';

function readUploadErrors(body: string): ApiError[] | undefined {
  try {
    const answer: unknown = JSON.parse(body);
    return isZwebRequest2025ErrorResponse(answer) ? answer.errors : undefined;
  } catch {
    return undefined;
  }
}

/** The backend's error entries that a failure carries. */
export function getApiErrors(error: unknown): ApiError[] | undefined {
  if (isZwebRequestError(error)) return error.zwebErrors;
  return error instanceof UploadDocumentError ? readUploadErrors(error.body) : undefined;
}
