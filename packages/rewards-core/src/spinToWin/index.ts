export * from './buildCalendarSummary';
export * from './coins';
export * from './jackpot';
export * from './useBixobacks';
export * from './useSpinGameEligibilityTracking';
export * from './useSpinGameHistory';
export * from './useSpinToWinEnabled';
