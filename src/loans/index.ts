export * from './MarginCallSheet';
export * from './useMarginCallStartupTrigger';
