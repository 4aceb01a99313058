export * from './DiscoverabilityCard';
export * from './DiscoverabilityCardWrapper';
export * from './tracking';
export * from './useSnoozeDiscoverCard';
