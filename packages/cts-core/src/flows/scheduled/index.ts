export * from './scheduledActions';
