import { queryRequestParam } from '@frontend/app-core';
import { Feature, type ZwebOperationRequest } from '@frontend/zweb-internal-handlers';

/** Marks a request as part of an instant trade. */
export const ZWEB_CONFIG_OVERRIDE = { segmentation: { feature: Feature.Instant } };

/** A request that carries nothing but the route's values and its payload. */
export const tradeRequest = <const Request extends { path?: object; payload?: unknown }>(
  request: Request,
) => ({ ...asTradeRequest({ config: ZWEB_CONFIG_OVERRIDE }), ...request });

/** The caller's request as this package sends it: under its name, with the current asset names. */
export const asTradeRequest = (request: Omit<ZwebOperationRequest, 'path'> = {}) => ({
  ...request,
  query: { ...queryRequestParam, ...request.query },
  options: {
    ...request.options,
    headers: { ...request.options?.headers, 'x-initiated-through': '@frontend/cts-core' },
  },
});
