export * from './buildCalendarSummary';
export * from './coins';
export * from './useBixobacks';
export * from './useSpinGameEligibilityTracking';
export * from './useSpinGameHistory';
export * from './useSpinToWinEnabled';
