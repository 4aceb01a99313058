import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { LATE_FACTS } from '../panels/lateFacts';
import { useCustomerCheck } from './useCustomerCheck';

const { isLoading, load } = LATE_FACTS.verification;

/**
 * For an order that was refused because of who placed it: what they have to do first may have come up
 * since the app last asked. It is read anew, and they are led there. Where nothing is due, their account
 * is locked, and `tellLock` says so.
 */
export function useRefusalCheck() {
  const dispatch = useDispatch();
  const navigation = useRootNavigation();
  const mayTrade = useCustomerCheck();
  const isReading = useSelector(isLoading);
  const [refusal, setRefusal] = useState<{ tellLock: () => unknown }>();
  const [isLocked, setIsLocked] = useState(false);

  const goOn = useEffectEvent(() => {
    setRefusal(undefined);
    if (!mayTrade()) return;
    setIsLocked(true);
    refusal?.tellLock();
  });
  useEffect(() => {
    if (refusal && !isReading) goOn();
  }, [refusal, isReading]);

  return {
    isChecking: refusal !== undefined,
    /** Another try would end the same: the screen says so, and leads to support. */
    isLocked,
    checkRefusal(tellLock = () => navigation.navigate('InfoPanel', { message: 'LOCKED' })) {
      dispatch(load());
      setRefusal({ tellLock });
    },
  };
}
