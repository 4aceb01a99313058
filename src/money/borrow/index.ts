export { canInitiateNewLoan } from './newLoan';
export { useActiveLoans } from './useActiveLoans';
export { useBorvikTerms } from './useBorvikTerms';
