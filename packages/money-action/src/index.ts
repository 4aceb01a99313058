export * from './createMoneyAction';
export * from './defineUnsettled';
export * from './inTwoSteps';
export * from './moneyInMotion';
export * from './types';
export * from './useFollowedMoneyAction';
export * from './useMoneyAction';
export * from './watchOutcome';
