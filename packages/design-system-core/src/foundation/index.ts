export * from './colors';
export * from './createComponentWithFoundation';
export * from './foundation';
