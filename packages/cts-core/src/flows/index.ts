export * as instant from './instant';
export * as scheduled from './scheduled';
