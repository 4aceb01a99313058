export * from './Illustration';
