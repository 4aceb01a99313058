export * from './showAlert';
