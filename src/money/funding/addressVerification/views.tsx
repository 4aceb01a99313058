/*
 * Shows the prompt that collects a code or a passkey signature for a wallet declaration, and the
 * sheet for changing the method. The prompt hands its proof to the onProof callback from the route
 * and then goes back. The sheet writes the chosen method into the params of the prompt's route.
 * The prompt is keyed by the method's id, so another method starts with an empty code and fresh
 * request state.
 */
import { isPasskey, useGetWebauthnStepUpChallenge } from '@frontend/accounts-sdk';
import { BottomSheet, Layout } from '@frontend/design-system-ui-kit-mobile';
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import {
  getCodeErrorKey,
  getOtherMethods,
  readSecurityProblem,
  TfaMethod,
  TfaMethodListPanel,
  tfaTexts,
  useAuthenticatePasskey,
  useTfaMethodLabels,
} from '@frontend/security-mobile';
import { useState } from 'react';
import {
  callbackOf,
  useCloseThen,
  useRootNavigation,
  useRouteParams,
} from '../../../base/navigation';

const { useTranslation } = defineTexts(
  { 'FUNDING.ADDRESS_VERIFICATION.TFA_TITLE': 'Confirm that this wallet is yours' },
  tfaTexts,
);

const VIEW = 'AddressVerificationOneFundingTfaView';

function Entry() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const close = useCloseThen();
  const params = useRouteParams<typeof VIEW>();
  const { tfaMethod: type, tfaMethodId: id, tfaOptions = [], refused, onProof } = params;
  const [code, setCode] = useState('');
  const isSigned = isPasskey({ type });
  const challenge = useGetWebauthnStepUpChallenge(id, { fetchOnlyOnce: true, enabled: isSigned });
  const signing = useAuthenticatePasskey();

  function handOver(otp: string) {
    // A second completion while the screen is already leaving is dropped, so that one prompt gives
    // one proof.
    if (!navigation.isFocused()) return;
    callbackOf(onProof)({ otp, otp_id: id });
    navigation.goBack();
  }

  function sign() {
    // A passkey needs a challenge to sign. While there is none, or when it failed, the press
    // fetches one instead, and the customer has to press again to sign.
    if (challenge.data && !challenge.isError)
      signing.mutate(challenge.data, { onSuccess: handOver });
    else void challenge.refetch();
  }

  const others = getOtherMethods(tfaOptions, [], { type, id });
  const listOthers = () =>
    navigation.navigate('AddressVerificationOneFundingTfaListPanel', {
      tfaMethodId: id,
      tfaOptions: others,
    });
  // The refusal is shown only for the method it was about, and only until typing starts. If "a"
  // was refused and the list hands over "b", no error appears.
  const problem = refused?.id === id && !code ? refused.problem : undefined;
  const failure = challenge.error ?? signing.error;
  return (
    <TfaMethod
      isError={problem !== undefined}
      isLoading={signing.isPending}
      isLoadingMainChallenge={isSigned && challenge.isFetching}
      notice={failure ? t(`SECURITY_PROBLEM.${readSecurityProblem(failure)}`) : undefined}
      onComplete={handOver}
      onPressClose={() => close()}
      onPressOther2FAMethod={others.length > 0 ? listOthers : undefined}
      onPressSubmit={isSigned ? sign : () => handOver(code)}
      setTfa={setCode}
      tfa={code}
      tfaMethod={type}
      translations={{
        title: t('FUNDING.ADDRESS_VERIFICATION.TFA_TITLE'),
        errorText: problem && t(getCodeErrorKey(problem, type)),
      }}
    />
  );
}

/** Only takes the proof: the declaration that it goes with is the one to judge it. */
export const AddressVerificationOneFundingTfaView = () => (
  <Entry key={useRouteParams<typeof VIEW>().tfaMethodId} />
);

/**
 * The sheet closes before popTo runs. Merging replaces just the method and its id, so tfaOptions,
 * refused and onProof survive the change; without the merge the prompt would have no callback to
 * give its proof to.
 */
export function AddressVerificationOneFundingTfaListPanel() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const closeThen = useCloseThen();
  const { tfaMethodId, tfaOptions } = useRouteParams<'AddressVerificationOneFundingTfaListPanel'>();
  const labels = useTfaMethodLabels();
  return (
    <BottomSheet isScreensPanel title={t('TFA.OTHER_2FA_OPTIONS.TITLE')}>
      <Layout spacingHorizontal={5}>
        <TfaMethodListPanel
          currentTfaId={tfaMethodId}
          selectTFA={(tfaMethod, id) =>
            closeThen(() => navigation.popTo(VIEW, { tfaMethod, tfaMethodId: id }, { merge: true }))
          }
          tfaOptions={tfaOptions}
          translations={{ listLabels: { ...labels, webauthn_passwordless: labels.webauthn } }}
        />
      </Layout>
    </BottomSheet>
  );
}
