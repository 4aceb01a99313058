export * from './createMoneyAction';
export * from './inTwoSteps';
export * from './isRefusal';
export * from './types';
export * from './useMoneyAction';
