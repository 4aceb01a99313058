import { useEffect, useState } from 'react';
import { isSignUpStale } from '../store/effects';

const CHECK_MS = 1000;

/** A code can be added for two hours after the account was created. Once over, it stays over. */
export function useCodeExpiration({
  accountCreationDate,
}: {
  accountCreationDate: string | number | undefined;
}): boolean {
  const [isExpired, setIsExpired] = useState(() => isSignUpStale(accountCreationDate));
  useEffect(() => {
    if (isExpired || accountCreationDate === undefined) return;
    const timer = setInterval(() => setIsExpired(isSignUpStale(accountCreationDate)), CHECK_MS);
    return () => clearInterval(timer);
  }, [isExpired, accountCreationDate]);
  return isExpired;
}
