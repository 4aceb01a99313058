/*
 * Shows a banner for an unverified corporate account, whose one button signs the customer out. The
 * press only dispatches the logout; the screen leaves for the home tabs when the store no longer
 * reports the customer as authenticated.
 */
import { Security } from '@frontend/design-system-mobile-illustrations';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { appLogout } from '../../../base/preferences';

import { FullScreenBanner } from './FullScreenBanner';
import { useTranslation } from './texts';
import { useDisableAndroidBackPress } from './useDisableAndroidBackPress';

/** The only way on from here is to sign out. */
export function FullScreenBannerCorporateAccountView() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useRootNavigation();
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const [isLoading, setIsLoading] = useState(false);
  useDisableAndroidBackPress(true);
  // Leaving hangs on the auth state and not on the button, so a session that ends in some other
  // way closes the screen as well.
  useEffect(() => {
    if (!isAuthenticated) navigation.popTo('HomeTabs');
  }, [isAuthenticated, navigation]);
  return (
    <FullScreenBanner
      isLoading={isLoading}
      item={{
        image: Security,
        title: t('UNVERIFIED_CORPORATE_ACCOUNT.TITLE'),
        subtitle: t('UNVERIFIED_CORPORATE_ACCOUNT.BODY'),
      }}
      primaryButtonText={t('UNVERIFIED_CORPORATE_ACCOUNT.CTA')}
      onPrimaryButtonPress={() => {
        // Not set back here: the button keeps loading until the change of auth state takes the
        // screen away.
        setIsLoading(true);
        dispatch(appLogout());
      }}
    />
  );
}
