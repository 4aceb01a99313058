/*
 * Fetches an authenticator key from the backend and offers it as a QR code, as text to type or
 * copy, and as a link that opens an authenticator app. `useNewKey` sends the request when the
 * screen mounts, with the step-up token that an earlier step left in shared state, and turns the
 * answer into the address and the key. Until they arrive, skeletons show and the buttons that need
 * them are disabled. Without a token nothing is requested on opening, and the customer is led
 * back.
 */
import { createAccountTfa, SECRET_MUTATION } from '@frontend/accounts-sdk';
import { CheckSmall, Copy } from '@frontend/design-system-icons';
import {
  Actions,
  Button,
  FailureMessage,
  Layout,
  MainAction,
  OtherAction,
  QRCode,
  Screen,
  Text,
  useCopyToClipboard,
} from '@frontend/design-system-ui-kit-mobile';
import { useVisibleEffect } from '@frontend/hooks';
import { accountSettingsSelector } from '@frontend/monorepo-user-account-legacy';
import { useMutation } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { Linking } from 'react-native';
import { useSelector } from 'react-redux';
import { requestOptions } from '../../initiator';
import { readSecurityProblem } from '../../problems';
import { openSecurityArticle } from '../../settings/articles';
import { useTranslation } from '../../settings/texts';
import { showFailureToast } from '../../settings/toasts';
import { setStepUpToken, useStepUpToken } from '../../step-up/useStepUpToken';
import { trackingPlan } from '../../trackingPlan';
import type { TfaConfigurationId } from '../methods';
import { AddAuthenticatorHeader, AddAuthenticatorStepItem, type StepTranslations } from './pieces';
import { getAuthenticatorRegistrationData, type UserFlow } from './registration';

export interface AddAuthenticatorAppQRCodeProps {
  /**
   * Which of the account's configurations gets the authenticator; `main` when left out.
   */
  slot?: TfaConfigurationId;
  userFlow: UserFlow;
  onBack: () => void;
  onPressContinue: () => void;
  translations: {
    copyCodeButtonText: string;
    copyCodeButtonSuccessText: string;
    continueButtonText: string;
    openAuthenticatorAppButtonText: string;
    errorToastTitle: string;
    errorToastText: string;
    steps: Record<'getApp' | 'copyCode' | 'enterCode', StepTranslations>;
  };
}

/** Asks the backend for a key as the screen opens. Key and step-up token both end with the screen. */
function useNewKey(props: AddAuthenticatorAppQRCodeProps) {
  const { slot = 'main', userFlow, translations, onBack } = props;
  const { stepUpToken } = useStepUpToken();
  // The email only labels the entry in the app. The address is rebuilt on each render, so an email
  // that arrives after the key still gets into the QR code.
  const email = useSelector(accountSettingsSelector)?.email ?? '';
  const { data, isError, mutate } = useMutation({
    ...SECRET_MUTATION,
    async mutationFn() {
      const answer = await createAccountTfa({
        path: { id: slot },
        payload: { step_up: stepUpToken ?? '', type: 'google_auth_totp' },
        options: requestOptions,
      });
      // Throwing turns an incomplete answer into a failed mutation, which then gets the same toast
      // and retry as a failed request.
      const { data: secret, params } = answer.data.result;
      if (!secret || !params) throw new Error('The backend gave no key');
      return { data: secret, params };
    },
    onSuccess: () => void trackingPlan.authenticatorSetupStarted({ userFlow, slot }),
    onError(error) {
      const { errorToastTitle, errorToastText } = translations;
      showFailureToast(errorToastTitle, errorToastText, readSecurityProblem(error));
    },
  });
  // An effect event reads the token of the latest render without being a dependency. The effect
  // below can so run for the mount alone, and a later change of token doesn't request another key.
  const begin = useEffectEvent(() => stepUpToken && mutate());
  useEffect(() => {
    begin();
    // The cleanup runs when the screen unmounts, not when another one merely covers it, so a
    // following screen can read the token for as long as this one stays mounted.
    return () => setStepUpToken(null);
  }, []);
  // Both the browser's history and the next step can lead back here once the token is gone.
  useVisibleEffect(() => {
    if (!stepUpToken) onBack();
  }, [stepUpToken]);
  // Before success `data` is undefined, and so is `registration`. Spreading that adds nothing,
  // which leaves `qrCodeUri` and `secretCode` undefined for the skeletons and `disabled` to go by.
  const registration =
    data && getAuthenticatorRegistrationData({ tfaId: slot, email, createTfaResult: data });
  // A retry resets the mutation, so skeletons replace the failure message while it runs. The
  // wrapper keeps the press event from reaching `mutate` as its variables.
  return { ...registration, isError, retry: () => mutate() };
}

/** Four groups to a line, so that a narrow screen leaves none alone. */
const inFours = (key = '') =>
  key.replace(/.{4}(?=.)/g, (group, at: number) => group + (at % 16 === 12 ? '\n' : ' '));

/**
 * A key of 32 characters appears as two lines of four groups, as the break follows the group that
 * starts at position 12 of each 16. The spacing is for reading only: the copy button hands over
 * `secretCode` as it came.
 */
export function AddAuthenticatorAppQRCode(props: AddAuthenticatorAppQRCodeProps) {
  const { translations, onBack, onPressContinue } = props;
  const { t } = useTranslation();
  const { qrCodeUri, secretCode, isError, retry } = useNewKey(props);
  const { copyToClipboard, isCopied } = useCopyToClipboard({ isSecret: true });

  // `openURL` rejects when no installed app takes the `otpauth:` address, which is when the toast
  // appears.
  const openApp = () =>
    qrCodeUri &&
    Linking.openURL(qrCodeUri).catch(() =>
      showFailureToast(
        t('ADD_AUTHENTICATOR_APP.NO_APP_TITLE'),
        t('ADD_AUTHENTICATOR_APP.NO_APP_TEXT'),
      ),
    );

  return (
    <Screen
      footer={
        <Actions>
          <MainAction
            disabled={!secretCode}
            onPress={onPressContinue}
            text={translations.continueButtonText}
          />
          <OtherAction
            disabled={!secretCode}
            onPress={openApp}
            text={translations.openAuthenticatorAppButtonText}
          />
        </Actions>
      }
      header={<AddAuthenticatorHeader onBack={onBack} step={1} />}
      scrollable
      spacingHorizontal={5}
      testID="add-authenticator-key"
    >
      <Screen.ScrollView>
        {isError ? (
          <FailureMessage onRetry={retry} size="section" />
        ) : (
          <Layout align="center" gap={4} spacingVertical={6}>
            <QRCode size="lg" skeleton={!qrCodeUri} value={qrCodeUri} />
            <Text
              selectable
              skeleton={!secretCode}
              skeletonWidth={240}
              testID="authenticator-key"
              textAlign="center"
              type="label3"
            >
              {inFours(secretCode)}
            </Text>
            <Button
              disabled={!secretCode}
              emphasis="medium"
              iconStart={isCopied ? CheckSmall : Copy}
              onPress={() => copyToClipboard(secretCode)}
              size="sm"
              text={
                isCopied ? translations.copyCodeButtonSuccessText : translations.copyCodeButtonText
              }
            />
          </Layout>
        )}
        <Layout gap={5}>
          <AddAuthenticatorStepItem number={1} translations={translations.steps.getApp} />
          <AddAuthenticatorStepItem number={2} translations={translations.steps.copyCode} />
          <AddAuthenticatorStepItem
            number={3}
            onPressLink={() => openSecurityArticle('authenticatorApp')}
            translations={translations.steps.enterCode}
          />
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
