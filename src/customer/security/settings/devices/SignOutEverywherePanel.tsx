/*
 * Confirms and dispatches the sign-out from all sessions, then follows it through two flags in the
 * store. Only a failure is told here: the panel closes and a toast says that other sessions may
 * remain.
 */
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Layout,
  MainAction,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import {
  isLoggingOutSelector,
  logoutAll,
  signedOutSelector,
} from '@frontend/monorepo-auth-native-legacy';
import { showFailureToast } from '@frontend/security-mobile';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCloseThen } from '../../../../base/navigation';
import { useTranslation } from './texts';

export function SignOutEverywherePanel() {
  const { t } = useTranslation();
  const close = useCloseThen();
  const dispatch = useDispatch();
  const isBusy = useSelector(isLoggingOutSelector);
  const isSignedOut = useSelector(signedOutSelector);
  const [hasAsked, setHasAsked] = useState(false);

  // Success takes the customer out of these screens by itself.
  const tellFailure = useEffectEvent(() => {
    close();
    showFailureToast(t('SIGN_OUT_EVERYWHERE.FAILED_TITLE'), t('SIGN_OUT_EVERYWHERE.FAILED_TEXT'));
  });
  // Without hasAsked, merely opening the panel would count as a failure, since nothing is busy and
  // the customer is signed in. After a tap, isBusy going from true to false with isSignedOut still
  // false makes this true.
  const hasFailed = hasAsked && !isBusy && !isSignedOut;
  useEffect(() => {
    if (hasFailed) tellFailure();
  }, [hasFailed]);

  return (
    <BottomSheet isScreensPanel title={t('SIGN_OUT_EVERYWHERE.TITLE')}>
      <Layout gap={5} spacingHorizontal={BOTTOM_SHEET_SPACING}>
        <Text tone="neutral">{t('SIGN_OUT_EVERYWHERE.TEXT')}</Text>
        <MainAction
          loading={hasAsked}
          onPress={() => {
            // Comes before hasAsked is set, so that the effect does not meet the flag while the
            // sign-out has yet to start.
            dispatch(logoutAll());
            setHasAsked(true);
          }}
          spacingTop={2}
          text={t('SIGN_OUT_EVERYWHERE.CONFIRM')}
          tone="negative"
        />
      </Layout>
    </BottomSheet>
  );
}
