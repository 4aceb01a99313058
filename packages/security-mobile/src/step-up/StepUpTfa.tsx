/*
 * Picks how the customer proves who they are, and ends with a step-up token in `onSuccess`. The
 * list of second factors decides: the customer's own choice comes first, then the one from
 * `chooseMethod`. Without any, the account password is asked for, and if the account has none, a
 * linked provider. Codes, passkeys and the password run through `useStepUpAttempt`, whose state
 * `useEntry` turns into props for the shared entry screen.
 */
import { isPasskey, useGetWebauthnStepUpChallenge } from '@frontend/accounts-sdk';
import { FailureMessage, Screen } from '@frontend/design-system-ui-kit-mobile';
import type { TwoFactorConfigurationList } from '@frontend/zweb-internal-handlers';
import { requestOptions } from '../initiator';
import { useReadSettings } from '../operations';
import { useListTwoFactorConfigurations } from '../operations/fixed';
import { getCodeErrorKey, isCodeProblem } from '../problems';
import { isPasskeySupported, useAuthenticatePasskey } from '../security-keys/passkeys';
import { trackingPlan } from '../trackingPlan';
import { hasOtherMethods, inListOrder } from '../two-factor/methodLists';
import { isMasterKey, isTypedMethod, type TfaOption } from '../two-factor/methods';
import { TfaMethod, TfaMethodLoading, type TfaMethodProps } from '../two-factor/TfaMethod';
import { useTranslation } from '../two-factor/texts';
import { StepUpByProvider, type StepUpByProviderProps } from './StepUpByProvider';
import { TWO_FACTOR_SCOPE } from './stepUpRequest';
import { useStepUpAttempt } from './useStepUpAttempt';

interface StepUpTfaProps extends StepUpByProviderProps {
  /** The customer's own choice. */
  method?: TfaOption;
  onPressOther2FAMethod: (current: TfaOption) => void;
}

/**
 * Shows a problem in one of two places: one about the code goes under the field as `errorText`,
 * any other becomes the notice of the screen. The two never come from here at once.
 */
function useEntry(
  { code, edit, problem, isSubmitting }: ReturnType<typeof useStepUpAttempt>,
  tfaMethod: TfaOption['type'],
) {
  const { t } = useTranslation();
  const isError = isCodeProblem(problem);
  return {
    tfaMethod,
    tfa: code,
    setTfa: edit,
    isError,
    isLoading: isSubmitting,
    notice: problem && !isError ? t(`SECURITY_PROBLEM.${problem}`) : undefined,
    translations: isError ? { errorText: t(getCodeErrorKey(problem, tfaMethod)) } : {},
  } satisfies Partial<TfaMethodProps>;
}

function ByMethod({
  stepUpScope: scope,
  method,
  list: { main, secret = [] },
  onSuccess,
  onPressClose,
  onPressOther2FAMethod,
}: StepUpTfaProps & { method: TfaOption; list: TwoFactorConfigurationList }) {
  const { t } = useTranslation();
  // For any other scope the list is empty, so the master key is neither offered among the other
  // methods nor tracked as available.
  const masterOptions = scope === TWO_FACTOR_SCOPE ? secret : [];
  const isMasterKeySelected = isMasterKey(masterOptions, method.id);
  const attempt = useStepUpAttempt(scope, (token) => {
    void trackingPlan.tfaChallengeSucceeded({
      availableTfaMethods: [...main, ...masterOptions].map(({ type }) => ({ type })),
      currentTfaMethod: { isMasterKey: isMasterKeySelected, type: method.type },
      tfaContext: { name: 'step-up', scope },
    });
    onSuccess(token);
  });
  const entry = useEntry(attempt, method.type);
  const enabled = isPasskey(method);
  const challenge = useGetWebauthnStepUpChallenge(method.id, { fetchOnlyOnce: true, enabled });
  const { mutateAsync: sign } = useAuthenticatePasskey();

  const submitCode = (otp: string) => attempt.submit(() => ({ otp, otp_id: method.id }));
  async function submitPasskey() {
    // A refetch that fails can leave the earlier challenge in `data`, so an error rules it out.
    const request = challenge.isError ? undefined : challenge.data;
    if (request)
      await attempt.submit(async () => ({ otp: await sign(request), otp_id: method.id }));
    // Runs on both paths: after an attempt it fetches a challenge for the next press, and without
    // one at hand the press does nothing but ask for it.
    void challenge.refetch();
  }

  // A paused query waits for the network. This notice takes precedence over the attempt's own.
  const isUnreachable = enabled && (challenge.isError || challenge.isPaused);
  return (
    <TfaMethod
      {...entry}
      isLoadingMainChallenge={enabled && challenge.isFetching}
      isMasterKeySelected={isMasterKeySelected}
      notice={isUnreachable ? t('SECURITY_PROBLEM.unreachable') : entry.notice}
      onComplete={submitCode}
      onPressClose={onPressClose}
      onPressOther2FAMethod={
        hasOtherMethods(main, masterOptions, method)
          ? () => onPressOther2FAMethod(method)
          : undefined
      }
      onPressSubmit={() => (enabled ? submitPasskey() : submitCode(attempt.code))}
    />
  );
}

/** For an account without a second factor. */
function ByPassword(props: StepUpTfaProps) {
  const { stepUpScope, onSuccess, onPressClose } = props;
  const { t } = useTranslation();
  const attempt = useStepUpAttempt(stepUpScope, onSuccess);
  const entry = useEntry(attempt, 'password');
  const settings = useReadSettings({ params: { options: requestOptions } });
  // Until the settings have loaded, or if they can't be read, the password is asked for. Stands
  // below the hooks, which must run on every render.
  if (settings.data && !settings.data.has_password) return <StepUpByProvider {...props} />;
  return (
    <TfaMethod
      {...entry}
      onPressClose={onPressClose}
      onPressSubmit={() => attempt.submit(() => ({ password: attempt.code }))}
      translations={{
        ...entry.translations,
        text: t('TFA.PASSWORD.TEXT'),
        codeLabel: t('TFA.PASSWORD.LABEL'),
      }}
    />
  );
}

/** The strongest method that this device can ask for. */
export function chooseMethod(main: readonly TfaOption[]): TfaOption | undefined {
  const ordered = inListOrder(main);
  // A typed method qualifies on every device, a passkey only where it is supported. If the list
  // holds a single passkey and the device lacks support, nothing qualifies and `ordered[0]` gives
  // that passkey; with nothing in the list the result is undefined.
  return ordered.find(({ type }) => isTypedMethod(type) || isPasskeySupported()) ?? ordered[0];
}

/** A fresh check that it is the customer, for which the backend gives a token. */
export function StepUpTfa(props: StepUpTfaProps) {
  const query = useListTwoFactorConfigurations({ params: { options: requestOptions } });
  const { data: list } = query;
  if (list) {
    const method = props.method ?? chooseMethod(list.main);
    if (!method) return <ByPassword {...props} />;
    // The key starts the entry afresh when the method changes, so a typed code or a problem
    // doesn't carry over.
    return <ByMethod key={method.id} {...props} list={list} method={method} />;
  }
  if (!query.isError && !query.isPaused) return <TfaMethodLoading onClose={props.onPressClose} />;
  return (
    <Screen header={<Screen.NavBar onClose={props.onPressClose} />}>
      <FailureMessage onRetry={() => void query.refetch()} size="screen" />
    </Screen>
  );
}
