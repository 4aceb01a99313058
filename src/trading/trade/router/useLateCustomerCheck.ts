import { closeThen } from '@frontend/hooks';
import { accountProfileLoadedSelector } from '@frontend/monorepo-user-account-legacy';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { closeFlow } from '../../../base/navigation';
import { checkCustomer } from './entryChecks';
import { useCustomerFacts } from './useEntryFacts';
import { useRefuse } from './useRefuse';

/**
 * Right after a sign-in, a press on "Buy" can come before the account is known. Who may not trade
 * is then told as soon as it is, and not only when their order is refused.
 */
export function useLateCustomerCheck(): void {
  const isKnown = useSelector(accountProfileLoadedSelector);
  const [wasKnown] = useState(isKnown);
  const refusal = checkCustomer(useCustomerFacts());
  const { passes } = useRefuse();

  const check = useEffectEvent(() => {
    if (refusal) closeThen({ goBack: () => closeFlow('Trade') }, () => passes(refusal, undefined));
  });
  useEffect(() => {
    if (isKnown && !wasKnown) check();
  }, [isKnown, wasKnown]);
}
