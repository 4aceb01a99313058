export * from './RefereeCountdown';
export * from './timeLeft';
export * from './useRefereeCountdown';
