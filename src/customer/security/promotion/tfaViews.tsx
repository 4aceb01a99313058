/*
 * Runs the road to a second factor as its own stack. The first screen either adds a passkey and
 * finishes at once, or leads through the authenticator key and code steps before finishing. The
 * redirection and the id of the method to replace travel in the route params from screen to
 * screen, as no store holds them. Finishing goes to the caller's redirection if there is one, else
 * to the success screen.
 */
import { TfaPromotion, TfaPromotionSuccess } from '@frontend/security-mobile';
import { StackActions } from '@react-navigation/native';
import { useRootNavigation, useRouteParams, useStackNavigation } from '../../../base/navigation';
import { FeatureStack } from '../../../base/router';

import { CodeStep, KeyStep } from '../settings/methods/addAuthenticatorViews';
import { useStepUpRequest } from '../stepUp/useStepUpRequest';
import type { PromotionParams } from './feature';
import { useTranslation } from './texts';

/**
 * Fixes the type argument only; at run time this is useStackNavigation itself, so the rules of
 * hooks apply to it unchanged.
 */
const useNavigation = useStackNavigation<'OnboardingTfaPromotionRouter'>;

export const OnboardingTfaPromotionRouter = () => (
  <FeatureStack
    initialRouteName="TfaPromotion"
    name="OnboardingTfaPromotionRouter"
    screenOptions={{ animation: 'slide_from_right', animationTypeForReplace: 'push' }}
  />
);

/**
 * Shared by both ways of finishing, the passkey and the authenticator code, so that they end in
 * the same place.
 */
function useFinish(redirection: PromotionParams['onSuccessRedirection']) {
  const navigation = useNavigation();
  // The redirection's name is a plain string and may belong to an outer navigator, which React
  // Navigation tries when this stack cannot handle the action. The reset leaves the success screen
  // as the stack's only route, so going back cannot reopen a finished step.
  return () =>
    redirection
      ? navigation.dispatch(StackActions.popTo(redirection.name, redirection.params))
      : navigation.reset({ index: 0, routes: [{ name: 'TfaPromotionSuccess' }] });
}

export function TfaPromotionView() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // This route may be opened with no params at all, as the settings notice does, hence the
  // optional access. The result is then undefined and the flow ends on its success screen.
  const onSuccessRedirection = useRouteParams<'TfaPromotion'>()?.onSuccessRedirection;
  return (
    <TfaPromotion
      authenticatorStepUp={useStepUpRequest('stepup/addAuthenticatorApp2FA')}
      onPasskeyAdded={useFinish(onSuccessRedirection)}
      onPressAddAuthenticatorApp={(legacyTfaMethodIdToRemoveOnSuccess) =>
        navigation.navigate('TfaPromotionAddAuthenticatorAppQRCode', {
          onSuccessRedirection,
          legacyTfaMethodIdToRemoveOnSuccess,
        })
      }
      onPressClose={navigation.goBack}
      passkeyStepUp={useStepUpRequest('stepup/addPasskey2FA')}
      translations={{
        title: t('TFA_PROMOTION.TITLE'),
        text: t('TFA_PROMOTION.TEXT'),
        legacyText: t('TFA_PROMOTION.LEGACY_TEXT'),
        continueButtonText: t('TFA_PROMOTION.CONTINUE'),
        skipButtonText: t('TFA_PROMOTION.SKIP'),
        passkey: {
          title: t('TFA_PROMOTION.PASSKEY.TITLE'),
          description: t('TFA_PROMOTION.PASSKEY.DESCRIPTION'),
          recommendedBadgeText: t('TFA_PROMOTION.PASSKEY.BADGE'),
        },
        authenticatorApp: {
          title: t('TFA_PROMOTION.AUTHENTICATOR_APP.TITLE'),
          description: t('TFA_PROMOTION.AUTHENTICATOR_APP.DESCRIPTION'),
        },
        addPasskey: {
          errorToastTitle: t('PASSKEYS.ADD_PASSKEY.ERROR_TOAST_TITLE'),
          errorToastText: t('PASSKEYS.ADD_PASSKEY.ERROR_TOAST_TEXT'),
        },
      }}
    />
  );
}

export function TfaPromotionAddAuthenticatorAppQRCode() {
  const navigation = useNavigation();
  // Neither value is used on this screen. Both must be handed on, or the code step would lose the
  // redirection and the method it replaces.
  const { onSuccessRedirection, legacyTfaMethodIdToRemoveOnSuccess } =
    useRouteParams<'TfaPromotionAddAuthenticatorAppQRCode'>();
  return (
    <KeyStep
      onPressContinue={() =>
        navigation.navigate('TfaPromotionAddAuthenticatorAppEnterCode', {
          onSuccessRedirection,
          legacyTfaMethodIdToRemoveOnSuccess,
        })
      }
      userFlow="tfa_promotion"
    />
  );
}

export function TfaPromotionAddAuthenticatorAppEnterCode() {
  // Both params take effect only here: the old method's id goes to the code step, and the
  // redirection decides where success leads.
  const params = useRouteParams<'TfaPromotionAddAuthenticatorAppEnterCode'>();
  return (
    <CodeStep
      onAddAuthenticatorAppSuccess={useFinish(params.onSuccessRedirection)}
      replaces={params.legacyTfaMethodIdToRemoveOnSuccess}
      userFlow="tfa_promotion"
    />
  );
}

export function TfaPromotionSuccessView() {
  const { t } = useTranslation();
  // The root navigation is needed because HomeTabs lies outside this stack; popTo leaves the whole
  // promotion behind.
  const navigation = useRootNavigation();
  return (
    <TfaPromotionSuccess
      onPressClose={() => navigation.popTo('HomeTabs', { screen: 'Home' })}
      translations={{
        title: t('TFA_PROMOTION_SUCCESS.TITLE'),
        description: t('TFA_PROMOTION_SUCCESS.DESCRIPTION'),
        buttonText: t('TFA_PROMOTION_SUCCESS.CLOSE_BUTTON_TEXT'),
      }}
    />
  );
}
