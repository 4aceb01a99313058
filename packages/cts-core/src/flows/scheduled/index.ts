export * from './sanitizedActions';
export * from './scheduledActions';
export * from './scheduledOrderChanges';
export * from './scheduledOrderValidation';
