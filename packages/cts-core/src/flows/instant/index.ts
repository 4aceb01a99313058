export * as error from '../../tradeErrors';
export * as executeQuote from './executeQuote';
export * as instantOrderExecution from './instantOrderExecution';
export * as instantOrderValidation from './instantOrderValidation';
