import { useAsyncMutex } from '@frontend/hooks';
import { invalidateOperations, removeOnce, sendOnce } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { requestOptions as options } from '../initiator';
import { listIdentityProviderLinks, listIdentityProviderLinksCacheKeys } from '../operations';
import { readSecurityProblem, type SecurityProblem } from '../problems';
import { showSuccessToast } from '../settings/toasts';
import { useSettingsChange } from '../settings/useSettingsChange';
import type { StepUpProps } from '../step-up/stepUpRequest';
import { useGuardedChange } from '../step-up/useGuardedChange';
import { type IdentityProvider, PROVIDER_NAMES } from './identityProviders';
import { useTranslation } from './texts';

const PROVIDER_STEP_UPS = {
  apple: { CONNECT: 'stepup/signInWithApple', DISCONNECT: 'stepup/signInWithAppleDisconnect' },
  google: { CONNECT: 'stepup/signInWithGoogle', DISCONNECT: 'stepup/signInWithGoogleDisconnect' },
} as const;

export interface LinkChangeProps extends StepUpProps {
  provider: IdentityProvider;
  onDismiss: () => void;
}

/**
 * Connects or disconnects a provider behind the step-up, and gives the button that does it. What opens
 * a window comes before: after the step-up, a browser would need another press for it.
 */
export function useLinkChange(
  kind: 'CONNECT' | 'DISCONNECT',
  send: (stepUpToken: string) => Promise<unknown>,
  { provider, onDismiss, ...stepUp }: LinkChangeProps,
  prepare: () => Promise<unknown> = () => Promise.resolve(),
) {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const settings = useSettingsChange();
  const [problem, setProblem] = useState<SecurityProblem>();
  const name = { provider: PROVIDER_NAMES[provider] };

  async function isMade() {
    const { data } = await listIdentityProviderLinks({ options });
    return data.result.some((link) => link.provider === provider) === (kind === 'CONNECT');
  }

  const { start, isChanging } = useGuardedChange({
    ...stepUp,
    action: PROVIDER_STEP_UPS[provider][kind],
    async change(stepUpToken) {
      setProblem(undefined);
      const changeOnce = kind === 'DISCONNECT' ? removeOnce : sendOnce;
      const found = await settings.change(() => changeOnce(() => send(stepUpToken), isMade));
      void invalidateOperations(queryClient, [listIdentityProviderLinksCacheKeys().slice(0, 3)]);
      return found;
    },
    onProblem: setProblem,
    onSuccess() {
      onDismiss();
      showSuccessToast(t(`SIGN_IN_PROVIDER.${kind}.SUCCESS`, name));
    },
  });

  const { withMutex, isExecuting } = useAsyncMutex();
  const begin = () =>
    withMutex(async () => {
      setProblem(undefined);
      await prepare().then(start, (error) => setProblem(readSecurityProblem(error)));
    });

  return {
    text: t(`SIGN_IN_PROVIDER.${kind}.TEXT`, name),
    error: problem && t(`SECURITY_PROBLEM.${problem}`),
    button: {
      text: t(`SIGN_IN_PROVIDER.${kind}.BUTTON_TEXT`, name),
      loading: isChanging || isExecuting,
      onPress: begin,
      ...(kind === 'DISCONNECT' && { tone: 'negative' as const }),
    },
  };
}
