import type { ZwebOperationRequest } from '@frontend/zweb-internal-handlers';

type RequestOptions = ZwebOperationRequest['options'];

const SDK_INITIATOR = '@frontend/portfolio-sdk';

/** Tells the backend which part of the app asks. */
export const REQUEST_X_HEADER_INITIATOR_KEY = 'x-initiated-through';

export const getRequestXInitiatedThroughHeader = (initiator = SDK_INITIATOR) => ({
  [REQUEST_X_HEADER_INITIATOR_KEY]: initiator,
});

export const REQUEST_X_HEADER_SDK_INITIATOR = getRequestXInitiatedThroughHeader();

/** An initiator that the options already name stays. */
export const withInitiator = (options?: RequestOptions, initiator?: string) => ({
  ...options,
  headers: { ...getRequestXInitiatedThroughHeader(initiator), ...options?.headers },
});
