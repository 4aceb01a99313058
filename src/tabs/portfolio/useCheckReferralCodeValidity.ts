/*
 * Dispatches the referral code check when the calling component mounts; later renders don't repeat
 * it.
 */
import { checkReferralCodeValidity } from '@frontend/rewards-mobile';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

export function useCheckReferralCodeValidity(): void {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(checkReferralCodeValidity());
  }, [dispatch]);
}
