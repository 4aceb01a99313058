/*
 * Offers a passkey or an authenticator app as a second factor, and lets the customer skip. A
 * single choice drives both cards and the handler of the one continue button. The id of a static
 * password, if the list of methods has one, goes along on either path as the method to replace,
 * and while that list is loading the button stays busy. Each path has step-up props of its own.
 */
import { Passkey, Phone } from '@frontend/design-system-icons';
import { FormScreen, OtherAction } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { requestOptions } from '../initiator';
import { useListTwoFactorConfigurations } from '../operations/fixed';
import { isPasskeySupported } from '../security-keys/passkeys';
import { type AddPasskeyTranslations, useAddPasskey } from '../security-keys/useAddPasskey';
import type { StepUpProps } from '../step-up/stepUpRequest';
import { useAuthenticatorStepUp } from './authenticator/useAuthenticatorStepUp';
import { TfaPromotionMethodCard } from './promotion';

interface CardTranslations {
  title: string;
  description: string;
  recommendedBadgeText?: string;
}

interface TfaPromotionProps {
  passkeyStepUp: StepUpProps;
  authenticatorStepUp: StepUpProps;
  onPressClose: () => void;
  onPasskeyAdded: () => void;
  /**
   * Gets undefined where no static password was found to replace.
   */
  onPressAddAuthenticatorApp: (legacyTfaMethodId: string | undefined) => void;
  translations: {
    title: string;
    text: string;
    /** In place of `text`, for an account whose static password will go. */
    legacyText: string;
    continueButtonText: string;
    skipButtonText: string;
    passkey: CardTranslations;
    authenticatorApp: CardTranslations;
    addPasskey: AddPasskeyTranslations;
  };
}

/** The choice of a first second factor, or of a better one than a static password. */
export function TfaPromotion({ translations, onPressClose, ...props }: TfaPromotionProps) {
  // The function itself is passed, so React calls it for the first value only. Without passkey
  // support the choice starts at the authenticator app, and the passkey's card isn't shown.
  const [wantsPasskey, setWantsPasskey] = useState(isPasskeySupported);
  const { data, isPending } = useListTwoFactorConfigurations({
    params: { options: requestOptions },
  });
  const legacyId = data?.main.find(({ type }) => type === 'password')?.id;
  // Called whichever card is selected, since hooks must run on every render; only the use of
  // `start` depends on the choice.
  const passkey = useAddPasskey({
    ...props.passkeyStepUp,
    translations: translations.addPasskey,
    replaces: legacyId,
    onAdded: props.onPasskeyAdded,
  });
  const addAuthenticator = useAuthenticatorStepUp(props.authenticatorStepUp, () =>
    props.onPressAddAuthenticatorApp(legacyId),
  );
  return (
    <FormScreen
      buttonText={translations.continueButtonText}
      // Or a static password that isn't known yet would stay.
      isSubmitting={isPending || passkey.isChanging}
      onClose={onPressClose}
      onSubmit={wantsPasskey ? passkey.start : addAuthenticator}
      otherActions={<OtherAction onPress={onPressClose} text={translations.skipButtonText} />}
      testID="tfa-promotion"
      text={legacyId ? translations.legacyText : translations.text}
      title={translations.title}
    >
      {isPasskeySupported() && (
        <TfaPromotionMethodCard
          {...translations.passkey}
          icon={Passkey}
          onPress={() => setWantsPasskey(true)}
          selected={wantsPasskey}
        />
      )}
      <TfaPromotionMethodCard
        {...translations.authenticatorApp}
        icon={Phone}
        onPress={() => setWantsPasskey(false)}
        selected={!wantsPasskey}
      />
    </FormScreen>
  );
}
