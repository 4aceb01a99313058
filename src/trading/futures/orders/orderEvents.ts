/** What the venue tells of an order. The kinds differ by the fields that they carry. */
export interface FuturesOrderEvent {
  type?: string;
  [field: string]: unknown;
}

const GENERIC_FIELDS = ['order', 'orderPriorExecution', 'orderPriorEdit', 'takerReducedQuantity'];

export const isFuturesOrderEventGeneric = (event: FuturesOrderEvent): boolean =>
  GENERIC_FIELDS.some((field) => field in event);

export const isFuturesOrderEventExecution = (event: FuturesOrderEvent): boolean =>
  event.type === 'EXECUTION' && 'executionId' in event;

export const isFuturesOrderTriggerEvent = (event: FuturesOrderEvent): boolean =>
  (event.type === 'PLACE' || event.type === 'REJECTED') && 'orderTrigger' in event;

export const isFuturesOrderGroupCreatedEvent = (event: FuturesOrderEvent): boolean =>
  event.type === 'ORDER_GROUP_CREATED' && 'orderGroup' in event;
