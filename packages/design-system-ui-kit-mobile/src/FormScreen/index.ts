export * from './actions';
export * from './ErrorNotice';
export * from './FieldError';
export { Form } from './Form';
export * from './FormScreen';
export { focusNextField } from './nextField';
export * from './TextLink';
