/*
 * Connects the screens of the security library to this app's navigation, texts and device check.
 * The router wraps one nested stack in a provider, so the screens of a request share its data.
 * Loading leads to the question, straight to the redirect, or to failure; the question leads on to
 * confirmation. Once an answer is given or the request fails, the stack is reset to a single
 * outcome screen and the shared data is marked as over.
 */
import {
  OAuthAuthorizeConnectBottomSheet as ClientSheet,
  OAuthAuthorizeConfirm as Confirm,
  OAuthAuthorizeConfirmBottomSheet as ConfirmSheet,
  OAuthAuthorizeConnect as Connect,
  OAuthAuthorizeFailure as Failure,
  OAuthAuthorizeLoading as Loading,
  OAuthConnectProvider,
  OAuthAuthorizeRedirect as Redirect,
  USER_AGENT,
  useOAuthConnectContext,
} from '@frontend/security-mobile';
import { useEffect, useState } from 'react';
import { useRouteParams, useStackNavigation } from '../../../base/navigation';
import { FeatureStack } from '../../../base/router';

import { useVerifyDevice } from '../deviceVerification/useVerifyDevice';
import { useTranslation } from './texts';
import { useCloseOnReturn } from './useCloseOnReturn';

/** An outcome is the road's only screen: going back from it leaves, and never asks again. */
function useRoad() {
  const navigation = useStackNavigation<'OAuthAuthorize'>();
  const { updateData } = useOAuthConnectContext();
  const endOn = (name: 'OAuthAuthorizeRedirect' | 'OAuthAuthorizeFailure') => () => {
    // The provider sits outside the stack, so this mark outlives the reset and a question screen
    // mounted later can still see it.
    updateData({ isOver: true });
    navigation.reset({ index: 0, routes: [{ name }] });
  };
  return {
    navigation,
    // On the stack's only screen, going back is handed to the parent navigator, so the same
    // function closes the whole flow from an outcome.
    back: () => navigation.goBack(),
    redirect: endOn('OAuthAuthorizeRedirect'),
    fail: endOn('OAuthAuthorizeFailure'),
  };
}

/** The browser's history can still bring the question back after its answer. */
function useLeaveIfAnswered(): boolean {
  const navigation = useStackNavigation<'OAuthAuthorize'>();
  // Read once, at mount. A question that is still on screen when its answer sets isOver must not
  // leave by itself, because the reset is already taking the customer to the outcome; only a
  // question mounted afterwards should leave.
  const [wasOver] = useState(useOAuthConnectContext().data.isOver === true);
  useEffect(() => {
    if (wasOver) navigation.getParent()?.goBack();
  }, [wasOver, navigation]);
  return wasOver;
}

export const OAuthAuthorizeRouter = () => (
  <OAuthConnectProvider userAgent={USER_AGENT}>
    <FeatureStack
      initialParams={useRouteParams<'OAuthAuthorize'>()}
      initialRouteName="OAuthAuthorizeLoading"
      name="OAuthAuthorize"
    />
  </OAuthConnectProvider>
);

export function OAuthAuthorizeLoading() {
  // Both ways forward replace this screen, so going back never lands on the loading step and
  // starts the check again.
  const { navigation, back, fail } = useRoad();
  const { queryParams, closeOnAlreadyAuthorized } = useRouteParams<'OAuthAuthorizeLoading'>();
  return (
    <Loading
      checkDeviceVerification={useVerifyDevice().checkDeviceVerification}
      onFailure={fail}
      onPressClose={back}
      onUserAlreadyAuthorized={() =>
        navigation.replace('OAuthAuthorizeRedirect', {
          closeOnRedirectCompleted: closeOnAlreadyAuthorized,
        })
      }
      onUserCanConnect={() => navigation.replace('OAuthAuthorizeConnect')}
      queryParams={queryParams}
    />
  );
}

export function OAuthAuthorizeConnect() {
  const { navigation, back, redirect } = useRoad();
  // Draws nothing while the effect in the hook leaves the flow, so an answered question is not
  // shown again.
  if (useLeaveIfAnswered()) return null;
  // Refusing also ends on the redirect screen, not on failure, since the other app is to get its
  // answer too.
  return (
    <Connect
      onPressAbout={() => navigation.navigate('OAuthAuthorizeConnectBottomSheet')}
      onPressClose={back}
      onPressContinue={() => navigation.navigate('OAuthAuthorizeConfirm')}
      onRefused={redirect}
    />
  );
}

export function OAuthAuthorizeConnectBottomSheet() {
  const { t } = useTranslation();
  const doneButton = t('OAUTH_AUTHORIZE.connectBottomSheet.doneButton');
  return <ClientSheet onDonePress={useRoad().back} translations={{ doneButton }} />;
}

export function OAuthAuthorizeConfirm() {
  // Success and failure both reset the stack, whereas the sheet is opened on top and going back
  // from it returns here.
  const { navigation, back, redirect, fail } = useRoad();
  return (
    <Confirm
      checkDeviceVerification={useVerifyDevice().checkDeviceVerification}
      navigateToOAuthAuthorizeConfirmBottomSheet={() =>
        navigation.navigate('OAuthAuthorizeConfirmBottomSheet')
      }
      navigateToOAuthAuthorizeFailure={fail}
      navigateToOAuthAuthorizeRedirect={redirect}
      onPressBack={back}
    />
  );
}

export const OAuthAuthorizeConfirmBottomSheet = () => (
  <ConfirmSheet navigateBack={useRoad().back} />
);

export function OAuthAuthorizeRedirect() {
  const { t } = useTranslation();
  const { back } = useRoad();
  // Params come only from the loading step, when the app was already connected. After a fresh
  // answer the reset passes none, so this is undefined and the screen stays until the customer
  // closes it.
  const closesItself = useRouteParams<'OAuthAuthorizeRedirect'>()?.closeOnRedirectCompleted;
  // Called on every render, as hooks must be, even when its handler is not passed on.
  const closeOnReturn = useCloseOnReturn(back);
  const app = useOAuthConnectContext().data.client?.name ?? '';
  return (
    <Redirect
      onPressClose={back}
      onRedirectCompleted={closesItself ? closeOnReturn : undefined}
      translations={{
        openRedirectButton: t('OAUTH_AUTHORIZE.redirect.openRedirectButton', { app }),
        title: t('OAUTH_AUTHORIZE.redirect.title', { app }),
        subtitle: t('OAUTH_AUTHORIZE.redirect.subtitle'),
        note: t('OAUTH_AUTHORIZE.redirect.note', { app }),
      }}
    />
  );
}

export function OAuthAuthorizeFailure() {
  const { t } = useTranslation();
  return (
    <Failure
      onPressClose={useRoad().back}
      translations={{
        title: t('OAUTH_AUTHORIZE.failure.title'),
        subtitle: t('OAUTH_AUTHORIZE.failure.subtitle'),
        closeButton: t('OAUTH_AUTHORIZE.failure.closeButton'),
      }}
    />
  );
}
