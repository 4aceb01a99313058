export * as instant from './instant';
