import { openSupportService } from '@frontend/linking';
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { LATE_FACTS } from '../panels/lateFacts';
import { useCustomerCheck } from './useCustomerCheck';

const { useTranslation } = defineTexts({
  'PTL.ALERTS.USER_LOCKED.TITLE': 'Trading is locked on your account',
});

const { isLoading, load } = LATE_FACTS.verification;

/**
 * For an order that was refused because of who placed it: what they have to do first may have come up
 * since the app last asked. It is read anew, and they are led there. Where nothing is due, their account
 * is locked, and `tellLock` says so.
 */
export function useRefusalCheck() {
  const { t } = useTranslation();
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
    /** What a screen that stays says and offers in place of another try, which would end the same. */
    lock: isLocked
      ? {
          title: t('PTL.ALERTS.USER_LOCKED.TITLE'),
          action: {
            text: t('COMMON.CONTACT_SUPPORT'),
            onPress: () => void openSupportService.openSupport(),
          },
        }
      : undefined,
    checkRefusal(tellLock = () => navigation.navigate('InfoPanel', { message: 'LOCKED' })) {
      dispatch(load());
      setRefusal({ tellLock });
    },
  };
}
