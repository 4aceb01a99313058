export * from './ForceUpdateScreen';
export * from './OtaUpdatesScreen';
export * from './SuggestedUpdateNotification';
export type * from './types';
export * from './updateType';
export * from './useOtaSuggestedUpdates';
export * from './useOtaUpdatesChecker';
export * from './useOtaUpdatesManager';
