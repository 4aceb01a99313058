export * from './AppWrapper';
