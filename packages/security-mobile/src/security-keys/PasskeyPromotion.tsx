/*
 * Offers the customer a passkey and adds it from the same screen. Two exported variants choose the
 * heading, text and note, and `Promotion` does the rest: it records that the offer was seen,
 * starts `useAddPasskey` on a press, and swaps its content once the passkey is there. The screen
 * does not close by itself after that; every way out goes through `onPressClose`.
 */
import { CheckCircle } from '@frontend/design-system-icons';
import { Security } from '@frontend/design-system-mobile-illustrations';
import {
  Layout,
  MainAction,
  OtherAction,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useState } from 'react';
import { requestOptions } from '../initiator';
import { useListTwoFactorConfigurations } from '../operations/fixed';
import { SUCCESS_ILLUSTRATION } from '../screens/illustrations';
import { MessageScreen } from '../screens/MessageScreen';
import { openSecurityArticle } from '../settings/articles';
import type { StepUpProps } from '../step-up/stepUpRequest';
import {
  getPasskeyPromotionType,
  markPasskeyPromotionSeen,
  type PasskeyPromotionType,
} from './passkeyPromotionRules';
import { type AddPasskeyTranslations, useAddPasskey } from './useAddPasskey';

/**
 * `Translations` adds the texts that only one variant needs, so `Promotion` can take either
 * variant's props with `unknown`.
 */
interface PromotionProps<Translations> extends StepUpProps {
  /** The name under which the device will list the passkey. */
  email?: string;
  /**
   * Called by the skip button, the button shown after success, and the screen's own way out, so it
   * does not tell whether a passkey was added.
   */
  onPressClose: () => void;
  translations: Translations & {
    title: string;
    addPasskeyButtonText: string;
    learnMoreText: string;
    skipButtonText: string;
    addPasskey: AddPasskeyTranslations & { successButtonText: string };
  };
}

interface Pitch {
  heading: string;
  text: string;
  note: string;
}

function Promotion({ heading, text, note, ...props }: PromotionProps<unknown> & Pitch) {
  const { translations, onPressClose, email } = props;
  const [isAdded, setIsAdded] = useState(false);
  // The step-up props pass through with the spread. `translations` has to come after it, because
  // the hook expects the `addPasskey` texts and not those of the whole screen.
  const { start, isChanging } = useAddPasskey({
    ...props,
    translations: translations.addPasskey,
    // Keeps the customer on this screen: the picture turns into the success one, the note goes,
    // and a single closing button replaces the two.
    onAdded: () => setIsAdded(true),
  });
  // Written when the screen appears, not when it is answered, so an offer that is skipped counts
  // as seen as well.
  useEffect(() => markPasskeyPromotionSeen(), []);
  return (
    <MessageScreen
      actions={
        isAdded ? (
          <MainAction
            iconStart={CheckCircle}
            onPress={onPressClose}
            text={translations.addPasskey.successButtonText}
          />
        ) : (
          <>
            <MainAction
              loading={isChanging}
              onPress={start}
              text={translations.addPasskeyButtonText}
            />
            <OtherAction
              disabled={isChanging}
              onPress={onPressClose}
              text={translations.skipButtonText}
            />
          </>
        )
      }
      illustration={isAdded ? SUCCESS_ILLUSTRATION : Security}
      navigationTitle={translations.title}
      onClose={onPressClose}
      testID="passkey-promotion"
      text={text}
      title={heading}
    >
      <Layout align="center" gap={1}>
        {email && <Text type="label2">{email}</Text>}
        {!isAdded && (
          <Text textAlign="center" tone="neutral" type="body2">
            {note}
          </Text>
        )}
        <TextLink
          onPress={() => openSecurityArticle('passkeys')}
          text={translations.learnMoreText}
        />
      </Layout>
    </MessageScreen>
  );
}

export function PasskeyPromotion(
  props: PromotionProps<{
    heading: Record<PasskeyPromotionType, string>;
    description: string;
    justAFewSeconds: string;
  }>,
) {
  const { heading, description, justAFewSeconds } = props.translations;
  // Until the list arrives `data` is undefined, `others` is empty and the heading is the one for
  // 'No2FA'. A customer without any method keeps that heading after adding a passkey, since the
  // new 'webauthn' entry is filtered out. Counted, it would make the list one long and change the
  // heading under the success picture.
  const { data } = useListTwoFactorConfigurations({ params: { options: requestOptions } });
  // The passkey that is added here must not change the reason for which it was offered.
  const others = data?.main.filter(({ type }) => type !== 'webauthn') ?? [];
  return (
    <Promotion
      {...props}
      heading={heading[getPasskeyPromotionType(others)]}
      note={justAFewSeconds}
      text={description}
    />
  );
}

/**
 * The heading is fixed here, so this variant does not ask for the customer's methods.
 */
export const PasskeyPromotionAfterDeviceApproval = (
  props: PromotionProps<{
    fasterSignIn: string;
    skipDeviceApprovalTitle: string;
    skipDeviceApproval: string;
  }>,
) => (
  <Promotion
    {...props}
    heading={props.translations.skipDeviceApprovalTitle}
    note={props.translations.fasterSignIn}
    text={props.translations.skipDeviceApproval}
  />
);
