/*
 * Adds an authenticator app in two steps, first the key and then a code made from it. KeyStep and
 * CodeStep supply the texts and the way back, and leave the slot, the flow and what comes next to
 * their caller. The two route views are such callers for the settings. They hand the slot from
 * step to step, so the finished authenticator is shown for the slot that was chosen at the start.
 */
import * as security from '@frontend/security-mobile';
import { useRootNavigation, useRouteParams, useStackNavigation } from '../../../../base/navigation';
import { useNoScreenCapture } from '../../../../base/platform';
import { useTranslation } from './texts';

/**
 * Takes out the two props that the steps set themselves, so a caller cannot pass its own.
 */
type Own<Props> = Omit<Props, 'translations' | 'onBack'>;

/** The first step with its texts, which the settings and the promotion share. */
export function KeyStep(props: Own<security.AddAuthenticatorAppQRCodeProps>) {
  const { t } = useTranslation();
  // This step shows the key that makes all the codes, so a picture of it would be as good as the
  // key. CodeStep shows no key and does without this hook.
  useNoScreenCapture();
  // Builds the title and text of a step from its name: 'GET_APP' reads STEPS.GET_APP.TITLE and
  // STEPS.GET_APP.TEXT. A new name needs both keys in the texts.
  const step = (name: 'GET_APP' | 'COPY_CODE' | 'ENTER_CODE') => ({
    title: t(`ADD_AUTHENTICATOR_APP_QR_CODE.STEPS.${name}.TITLE`),
    text: t(`ADD_AUTHENTICATOR_APP_QR_CODE.STEPS.${name}.TEXT`),
  });
  return (
    <security.AddAuthenticatorAppQRCode
      {...props}
      onBack={useRootNavigation().goBack}
      translations={{
        copyCodeButtonText: t('ADD_AUTHENTICATOR_APP_QR_CODE.COPY_CODE_BUTTON_TEXT'),
        copyCodeButtonSuccessText: t('ADD_AUTHENTICATOR_APP_QR_CODE.COPY_CODE_BUTTON_SUCCESS_TEXT'),
        continueButtonText: t('ADD_AUTHENTICATOR_APP_QR_CODE.CONTINUE_BUTTON_TEXT'),
        openAuthenticatorAppButtonText: t(
          'ADD_AUTHENTICATOR_APP_QR_CODE.OPEN_AUTHENTICATOR_APP_BUTTON_TEXT',
        ),
        errorToastTitle: t('ADD_AUTHENTICATOR_APP_QR_CODE.ERROR_TOAST_TITLE'),
        errorToastText: t('ADD_AUTHENTICATOR_APP_QR_CODE.ERROR_TOAST_TEXT'),
        steps: {
          getApp: step('GET_APP'),
          copyCode: step('COPY_CODE'),
          enterCode: {
            ...step('ENTER_CODE'),
            linkText: t('ADD_AUTHENTICATOR_APP_QR_CODE.STEPS.ENTER_CODE.LINK_TEXT'),
          },
        },
      }}
    />
  );
}

/**
 * Like KeyStep, it goes back through the root navigation and so does not tie itself to the
 * settings stack.
 */
export function CodeStep(props: Own<security.AddAuthenticatorAppEnterCodeProps>) {
  const { t } = useTranslation();
  return (
    <security.AddAuthenticatorAppEnterCode
      {...props}
      onBack={useRootNavigation().goBack}
      translations={{
        heading: t('ADD_AUTHENTICATOR_APP_ENTER_CODE.HEADING'),
        text: t('ADD_AUTHENTICATOR_APP_ENTER_CODE.TEXT'),
        codeLabel: t('ADD_AUTHENTICATOR_APP_ENTER_CODE.CODE_LABEL'),
        pasteButtonText: t('ADD_AUTHENTICATOR_APP_ENTER_CODE.PASTE_BUTTON_TEXT'),
        enterButtonText: t('ADD_AUTHENTICATOR_APP_ENTER_CODE.ENTER_BUTTON_TEXT'),
        invalidCodeError: t('ADD_AUTHENTICATOR_APP_ENTER_CODE.INVALID_CODE_ERROR'),
      }}
    />
  );
}

export function AddAuthenticatorAppQRCode() {
  const navigation = useStackNavigation<'SecuritySettings'>();
  // An undefined slot stands for the authenticator of the sign-in, and is passed on like the
  // others.
  const { slot } = useRouteParams<'AddAuthenticatorAppQRCode'>();
  return (
    <KeyStep
      onPressContinue={() => navigation.navigate('AddAuthenticatorAppEnterCode', { slot })}
      slot={slot}
      userFlow="settings"
    />
  );
}

export function AddAuthenticatorAppEnterCode() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'SecuritySettings'>();
  const { slot } = useRouteParams<'AddAuthenticatorAppEnterCode'>();
  function finish() {
    // Replaces the stack's routes with one, so going back cannot reach the used key or code. With
    // the slot 'trade', what remains is AuthenticatorApp for 'trade' alone.
    navigation.reset({ index: 0, routes: [{ name: 'AuthenticatorApp', params: { slot } }] });
    security.showSuccessToast(
      t('ADD_AUTHENTICATOR_APP_ENTER_CODE.SUCCESS_TOAST_TITLE'),
      t('ADD_AUTHENTICATOR_APP_ENTER_CODE.SUCCESS_TOAST_TEXT'),
    );
  }
  return <CodeStep onAddAuthenticatorAppSuccess={finish} slot={slot} userFlow="settings" />;
}
