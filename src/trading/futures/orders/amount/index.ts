export * from './keyboards';
export * from './NumberInputLayout';
export * from './useConnectedInputAndKeyboard';
