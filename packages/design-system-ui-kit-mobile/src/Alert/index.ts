export { closeAlert } from './closeAlert';
export * from './showAlert';
