/*
 * Reads the VIP flag from the store, false where it is missing.
 */
import { accountSettingsSelector } from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';

export const useIsVip = (): boolean => useSelector(accountSettingsSelector)?.is_vip ?? false;
