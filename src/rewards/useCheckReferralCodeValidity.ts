/*
 * Dispatches the referral code check after mounting; later renders do not repeat it while dispatch
 * stays the same.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { checkReferralCodeValidity } from './rewardsSlice';

export function useCheckReferralCodeValidity(): void {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(checkReferralCodeValidity());
  }, [dispatch]);
}
