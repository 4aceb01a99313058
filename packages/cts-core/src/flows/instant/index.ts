export * as instantOrderValidation from './instantOrderValidation';
