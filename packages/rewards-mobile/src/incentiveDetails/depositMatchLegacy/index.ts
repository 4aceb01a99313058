export * from './DepositMatchIncentiveDetailsComponentLegacy';
export * from './DepositMatchIncentiveDetailsLegacy';
