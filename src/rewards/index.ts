export * from './GracePeriodNotification';
export * from './useGracePeriodSheetEffect';
