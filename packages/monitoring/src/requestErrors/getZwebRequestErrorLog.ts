import { getDeviceCheckTokens } from '@frontend/monorepo-api-legacy';
import { type ApiError, isZwebRequestError } from '@frontend/zweb-request';
import { redactSecrets } from '../redactSecrets';
import { type ApiErrorTags, getApiErrorTags } from './getApiErrorTags';

export interface ZwebRequestErrorLog {
  message: string;
  options: {
    tags: ApiErrorTags;
    extra: { zwebErrors: ApiError[] | undefined; errorData: unknown };
  };
}

/** A failed backend call as a readable message that groups by route and not by address. */
export function getZwebRequestErrorLog(error: unknown): ZwebRequestErrorLog | undefined {
  if (!isZwebRequestError(error)) return undefined;
  const { request, response, zwebErrors, data } = error;
  const tags = getApiErrorTags(error);
  const route = request.operation?.route ?? redactSecrets(response?.url ?? request.fetch.url);
  const kind = tags.apiErrorType || tags.apiErrorClass;
  const secrets = getDeviceCheckTokens(error);
  return {
    message:
      `API Error: ${tags.apiMethod} ${route} | status: ${tags.apiStatus}` + (kind && ` | ${kind}`),
    options: { tags, extra: redactSecrets({ zwebErrors, errorData: data }, secrets) },
  };
}
