export * from './fields';
export * from './useZodForm';
