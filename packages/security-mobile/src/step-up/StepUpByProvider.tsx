/*
 * Proves identity through a linked provider and trades that proof for a step-up token. The links
 * are fetched first, and those that `isKnownProvider` accepts become one button each. A press
 * hands `submit` a function, so the provider is asked inside the attempt, and a failure there
 * comes back as `problem`, just like a refused trade, and shows above the buttons. Success goes to
 * `onSuccess` with the token.
 */
import { Identity } from '@frontend/design-system-mobile-illustrations';
import { ErrorNotice, MainAction, QueryState } from '@frontend/design-system-ui-kit-mobile';
import {
  isKnownProvider,
  PROVIDER_NAMES,
  type ProveIdentity,
} from '../identity-providers/identityProviders';
import { useListIdentityProviderLinks } from '../operations';
import { MessageScreen } from '../screens/MessageScreen';
import { useTranslation } from '../two-factor/texts';
import { useStepUpAttempt } from './useStepUpAttempt';

export interface StepUpByProviderProps {
  stepUpScope: string;
  /**
   * Its result is sent as `identity` in the payload of the token request.
   */
  proveIdentity: ProveIdentity;
  onSuccess: (stepUpToken: string) => void;
  onPressClose: () => void;
}

/** For an account with neither a second factor nor a password. */
export function StepUpByProvider({
  stepUpScope,
  proveIdentity,
  onSuccess,
  onPressClose,
}: StepUpByProviderProps) {
  const { t } = useTranslation();
  // One attempt serves all the buttons, so while one provider is being asked each of them shows
  // loading.
  const { submit, problem, isSubmitting } = useStepUpAttempt(stepUpScope, onSuccess);
  const query = useListIdentityProviderLinks();
  return (
    <MessageScreen
      actions={
        <>
          <ErrorNotice text={problem && t(`SECURITY_PROBLEM.${problem}`)} />
          <QueryState
            name="StepUpProviders"
            query={query}
            skeleton={<MainAction loading text="" />}
          >
            {(links) =>
              links
                .filter(isKnownProvider)
                .map(({ provider }) => (
                  <MainAction
                    key={provider}
                    loading={isSubmitting}
                    onPress={() =>
                      submit(async () => ({ identity: await proveIdentity(provider) }))
                    }
                    text={t('TFA.PROVIDER.CONTINUE', { provider: PROVIDER_NAMES[provider] })}
                  />
                ))
            }
          </QueryState>
        </>
      }
      illustration={Identity}
      onClose={onPressClose}
      testID="step-up-by-provider"
      text={t('TFA.PROVIDER.TEXT')}
      title={t('TFA.TITLE')}
    />
  );
}
