import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

/** A screen stays below the later ones, and must not keep the password of an active account. */
export function useTypedPassword() {
  const [password, setPassword] = useState('');
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  useEffect(() => {
    if (isAuthenticated) setPassword('');
  }, [isAuthenticated]);
  return [password, setPassword] as const;
}
