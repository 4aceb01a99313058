/*
 * Mounts the language parts that run beside the screens: the quick switcher without a condition,
 * the sync with the account only while somebody is signed in. Signing out unmounts the sync, so
 * the next customer is compared afresh.
 */
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';
import { LanguagePreferenceSync } from './language/LanguagePreferenceSync';
import { QuickLanguageSwitcher } from './language/QuickLanguageSwitcher';

export const Startup = () => (
  <>
    {useSelector(isAuthenticatedSelector) && <LanguagePreferenceSync />}
    <QuickLanguageSwitcher />
  </>
);
