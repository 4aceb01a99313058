import { checkCustomer } from './entryChecks';
import { useCustomerFacts } from './useEntryFacts';
import { useRefuse } from './useRefuse';

/**
 * True for who may trade. Anybody else is led to what they have to do first, such as to verify their
 * identity. Where that isn't known yet, `pressAgain` is called as soon as it is.
 */
export function useCustomerCheck(): (pressAgain?: () => unknown) => boolean {
  const { passes } = useRefuse();
  const remedy = checkCustomer(useCustomerFacts());
  return (pressAgain) => passes(remedy, undefined, undefined, pressAgain);
}
