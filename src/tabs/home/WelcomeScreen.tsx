/*
 * Builds the signed-out home: brand, illustration and welcome text scroll together with the late
 * markets, while the sign-in and account buttons stay in the footer. The connection status is read
 * separately by the footer and by LateMarkets, so losing the backend brings up the offline notice
 * and takes the markets away at the same time. No state is passed between the two.
 */
import { appConnectionStatusSelector } from '@frontend/app-core';
import { useIsScreenShort } from '@frontend/design-system-core';
import { Wifi } from '@frontend/design-system-icons';
import { Portfolio } from '@frontend/design-system-mobile-illustrations';
import {
  Brand,
  Button,
  Illustration,
  Layout,
  Notification,
  PlainScreen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useSelector } from 'react-redux';
import { useStartSignInFlow } from '../../base/navigation';
import { VisitorTabBarPlaceHolder } from '../../components/TabBar';
import { CreateAccountButton, SessionEndedNotice } from '../../customer/signIn';

import { LateMarkets } from './LateMarkets';
import { useTranslation } from './welcomeTexts';

function Actions() {
  const { t } = useTranslation();
  const { startSignInFlow, isLoading: isStartingSignIn } = useStartSignInFlow();
  // Only 'DISCONNECTED' counts as unreachable; any other status leaves the normal footer in place.
  const isUnreachable = useSelector(appConnectionStatusSelector) === 'DISCONNECTED';
  // The offline alert and the session notice exclude each other, so at most one message stands
  // above the buttons. The buttons themselves stay in both cases, and the sign-in button shows its
  // loading state while the flow starts.
  return (
    <Layout spacingHorizontal={5} spacingTop={5}>
      {isUnreachable && (
        <Layout accessibilityRole="alert" spacingBottom={5}>
          <Notification
            icon={Wifi}
            text={t('START.OFFLINE.BODY')}
            title={t('START.OFFLINE.TITLE')}
            tone="warning"
          />
        </Layout>
      )}
      {!isUnreachable && <SessionEndedNotice spacingBottom={5} />}
      <Button
        size="xxl"
        text={t('SIGN_IN.SUBMIT')}
        loading={isStartingSignIn}
        onPress={startSignInFlow}
      />
      <Layout spacingTop={3}>
        <CreateAccountButton />
      </Layout>
      <VisitorTabBarPlaceHolder />
    </Layout>
  );
}

/** The home tab of somebody who is signed out. */
export function WelcomeScreen() {
  const { t } = useTranslation();
  // useIsScreenShort is a hook called inside the markup. That works because this return is
  // unconditional; an early return above it would change the order of hooks. A short screen gets a
  // width of 110 instead of 150.
  return (
    <PlainScreen footer={<Actions />} hasSafeArea scrollable testID="WelcomeScreen">
      <PlainScreen.ScrollView>
        <Layout align="center" spacingTop={7}>
          <Brand size="md" />
        </Layout>
        <Layout align="center" gap={3} spacingHorizontal={7} spacingTop={5}>
          <Illustration source={Portfolio} width={useIsScreenShort() ? 110 : 150} />
          <Text accessibilityRole="header" textAlign="center" type="editorial3">
            {t('START.TITLE')}
          </Text>
          <Text textAlign="center" tone="neutral">
            {t('START.BODY')}
          </Text>
        </Layout>
        <LateMarkets />
      </PlainScreen.ScrollView>
    </PlainScreen>
  );
}
