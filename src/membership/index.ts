export * from './membershipStatus';
