export * from './privatePage';
