/*
 * Lets the customer prove ownership of an address by signing a message, first with a screen of
 * instructions and then with the signing itself. The signing screen derives the message from the
 * address and the account id, shows it for copying, and submits the pasted signature. As another
 * way, it opens the web site and then keeps rechecking the eligibility. Both ways lead on with
 * SUCCESS: the first through the answer to the submission, the second through the status watch.
 */
import { Clipboard, Copy, Pencil } from '@frontend/design-system-icons';
import { useAsyncMutex, useVisibleInterval } from '@frontend/hooks';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { FundingMode } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import {
  useFundingSDKState,
  useOneFundingDepComponents,
  useOneFundingDepHooks,
} from '../../context';
import { createZwebMutationOptions } from '../../data/fundingData/createZwebMutationOptions';
import { useInvalidateFundingSDK } from '../../data/fundingData/useInvalidateFundingSDK';
import { useIsPro } from '../../data/limits/accountFacts';
import { useAccountSettings } from '../../data/queryGate/useIsFundingQueriesEnabled';
import { useFundingSDKTravelRuleEligibility } from '../../data/selection/selectionState';
import { Body, useOneFundingScreenCommonCallbacks, useOneFundingSend } from '../shared';
import { generateTravelRuleUrlForMobile } from './generateTravelRuleUrlForMobile';
import { constructSignatureMessage } from './signedMessage';
import { useTranslation } from './texts';
import {
  RECHECK_INTERVAL_MS,
  useTravelRuleVerificationStatus,
} from './useTravelRuleVerificationStatus';
import { Question, useProofOutcome } from './verification';

/**
 * The literal types from `as const` matter here: they let the text keys built from these names be
 * checked against the known ones.
 */
const STEPS = [
  ['Step1', Copy],
  ['Step2', Pencil],
  ['Step3', Clipboard],
] as const;

export function useTravelRuleSignatureVerificationInstructionsScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { InstructionItems, Layout } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const items = STEPS.map(([step, vdsIcon]) => ({
    icon: { type: 'VDSIcon', vdsIcon } as const,
    title: t(`OneFunding.TravelRule.Signature.${step}Title`),
    text: t(`OneFunding.TravelRule.Signature.${step}Text`),
  }));
  return {
    ...useOneFundingScreenCommonCallbacks(),
    hasInputs: false,
    title: t('OneFunding.TravelRule.Common.OwnershipVerification'),
    bodyMiddleContent: (
      <Layout gap={6}>
        <Question title={t('OneFunding.TravelRule.Method.digitalSignature')} />
        <InstructionItems items={items} />
      </Layout>
    ),
    bodyBottomContent: (
      <Body.BottomButton
        onPress={() => send({ type: 'NEXT' })}
        text={t('OneFunding.TravelRule.Common.Continue')}
      />
    ),
  };
}

/**
 * Returns undefined until both the address and the account id are known and the asynchronous
 * digest has resolved. The message depends on both, so the effect runs again when either changes.
 */
function useSignatureMessage(address: string | undefined): string | undefined {
  const iban = useAccountSettings().data?.account_id;
  const [message, setMessage] = useState<string>();
  useEffect(() => {
    if (address && iban) void constructSignatureMessage({ address, iban }).then(setMessage);
  }, [address, iban]);
  return message;
}

/** Opens the web site, and from then on watches for what the customer does there. */
function useFinishOnTheWeb(address: string | undefined): () => void {
  const send = useOneFundingSend();
  const navigateToExitPoint = useOneFundingDepHooks().useNavigateToExitPoint();
  const invalidate = useInvalidateFundingSDK();
  const isPro = useIsPro();
  const [state] = useFundingSDKState();
  const [hasLeft, setHasLeft] = useState(false);
  // A null interval means no rechecking, so nothing is polled until the customer has left for the
  // web. After that the travel rule data is invalidated every 3000 ms while visible, which lets
  // the watch below see a verification made there.
  useVisibleInterval(() => void invalidate('TRAVEL_RULE'), hasLeft ? RECHECK_INTERVAL_MS : null);
  // The watch runs from the start, not just after leaving. No onExpired is given, so an expired
  // eligibility moves nothing on this screen.
  useTravelRuleVerificationStatus({ onVerified: () => send({ type: 'SUCCESS' }) });
  return () => {
    const { mode = FundingMode.Withdraw, asset = '', method = '', network = '' } = state;
    // The state is spread first so that the defaults and the address to verify win over what it
    // holds. Anything else in it, such as an input amount, is passed on to the URL builder as it
    // is.
    const params = { ...state, mode, asset, method, network, address };
    // Set before navigating, so that rechecking is already on when the customer comes back.
    setHasLeft(true);
    navigateToExitPoint({
      type: 'externalUrl',
      url: generateTravelRuleUrlForMobile(isPro, params),
    });
  };
}

export function useTravelRuleSignatureVerificationMessageSigningScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Layout, PasteButton, SDKGroupedInfoItems, TextInput } = useOneFundingDepComponents();
  const address = useFundingSDKTravelRuleEligibility()?.addressToVerify;
  const message = useSignatureMessage(address);
  const finishOnTheWeb = useFinishOnTheWeb(address);
  const proof = useMutation(createZwebMutationOptions.submitAddressVerification(useQueryClient()));
  const { onAnswer, onError } = useProofOutcome({
    refusal: t('OneFunding.TravelRule.Signature.Refused'),
  });
  const { withMutex, isExecuting } = useAsyncMutex();
  const [signature, setSignature] = useState('');

  // Submits the signature without surrounding whitespace, which pasting easily adds. A rejected
  // request isn't caught here: it reaches onError through the button's catch. The address is
  // always classified as private, since only the holder of a wallet's keys can sign with them.
  async function verify() {
    const { data } = await proof.mutateAsync({
      payload: {
        user_address: address ?? '',
        user_address_classification: 'private',
        verification: { method: 'digital_signature', signature: signature.trim() },
      },
    });
    // An answer without a result gives undefined, which onAnswer treats like a refusal. Only a
    // truthy value leads on.
    onAnswer(data.result?.whitelisted);
  }

  // The row counts as loading for as long as there is no message, so the customer can't copy an
  // incomplete one. The full message is both shown and copied.
  const messageRow = {
    label: t('OneFunding.TravelRule.Signature.Message'),
    value: message && { text: message, copyText: message },
    isLoading: !message,
  };
  return {
    ...useOneFundingScreenCommonCallbacks(),
    hasInputs: true,
    title: t('OneFunding.TravelRule.Common.OwnershipVerification'),
    bodyMiddleContent: (
      <Layout gap={5}>
        <Question address={address} title={t('OneFunding.TravelRule.Method.digitalSignature')} />
        <SDKGroupedInfoItems
          horizontal={false}
          sdkGroupedInfoItems={[{ groupTitle: '', items: [messageRow] }]}
        />
        <TextInput
          addon={
            <PasteButton
              label={t('OneFunding.TravelRule.Signature.Paste')}
              onPaste={setSignature}
            />
          }
          autoCapitalize="none"
          autoCorrect={false}
          label={t('OneFunding.TravelRule.Signature.Signature')}
          onChange={setSignature}
          value={signature}
        />
      </Layout>
    ),
    bodyBottomContent: (
      <Body.BottomButtonsGroup
        buttons={[
          {
            text: t('OneFunding.TravelRule.Signature.Verify'),
            disabled: !signature.trim(),
            loading: isExecuting,
            // The mutex keeps a second press from submitting again while a request runs, and its
            // isExecuting drives the loading state. The button is also disabled for a signature of
            // nothing but spaces, as that trims to an empty string.
            onPress: () => void withMutex(verify).catch(onError),
          },
          {
            text: t('OneFunding.TravelRule.Signature.OnTheWeb'),
            emphasis: 'none',
            onPress: finishOnTheWeb,
          },
        ]}
      />
    ),
  };
}
