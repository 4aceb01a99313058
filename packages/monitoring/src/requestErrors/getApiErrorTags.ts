import { getDeviceCheckTokens, isDeviceApprovalError } from '@frontend/monorepo-api-legacy';
import { encodeQuery, isZwebRequestError, type ZwebRequestError } from '@frontend/zweb-request';
import { redactSecrets } from '../redactSecrets';

/** Whether a refused call was answered with a result all the same, as quote statuses are. */
export function getHasZwebResult({ zwebData }: ZwebRequestError): boolean {
  return (
    typeof zwebData === 'object' &&
    zwebData !== null &&
    'result' in zwebData &&
    zwebData.result !== undefined &&
    zwebData.result !== null
  );
}

function getQueryText({ request: { query } }: ZwebRequestError): string {
  if (!query || Object.keys(query).length === 0) return 'None';
  return new URLSearchParams(encodeQuery(redactSecrets(query))).toString();
}

export function getApiErrorTags(error: unknown) {
  const requestError = isZwebRequestError(error) ? error : undefined;
  const entry = requestError?.zwebErrors?.[0];
  const message = entry && isDeviceApprovalError(entry) ? '[redacted]' : entry?.msg;
  const { response, request } = requestError ?? {};
  return {
    apiClient: 'zweb-request',
    apiMethod: request?.fetch.options.method?.toLowerCase() ?? '',
    apiPath: request?.path,
    apiQuery: requestError ? getQueryText(requestError) : 'None',
    // 0 is what browsers call the status of a request without an answer.
    apiStatus: response?.status ?? 0,
    apiErrorType: entry?.type ?? 'Missing Error Type',
    apiErrorClass: entry?.errorClass ?? 'Missing Error Class',
    apiErrorMessage: message ?? 'Missing Error Message',
    apiTraceID: response?.headers.get('x-trace-id') ?? '',
    apiExceptionMessage: redactSecrets(requestError?.message, getDeviceCheckTokens(error)),
    apiHasResult: requestError ? getHasZwebResult(requestError) : false,
    apiOwnerHandle: response?.headers.get('x-owner-handle') ?? 'Missing Owner Handle',
  };
}

export type ApiErrorTags = ReturnType<typeof getApiErrorTags>;
