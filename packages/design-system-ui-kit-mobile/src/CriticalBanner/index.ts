export * from './CriticalBanner';
