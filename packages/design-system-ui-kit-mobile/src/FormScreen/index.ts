export * from './actions';
export * from './ErrorNotice';
export * from './FieldError';
export * from './FormScreen';
export * from './TextLink';
