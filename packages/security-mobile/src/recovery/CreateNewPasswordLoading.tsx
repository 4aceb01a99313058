import { Layout, LoadingSpinner, Screen } from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useEffectEvent } from 'react';
import { getAccountSecretKeyInfo } from '../operations';
import { withProofOfWork } from '../session/withProofOfWork';
import { type PasswordReset, useSignInReset } from './SignInResetContext';

/** Checks the code of a reset link, and tells what else the reset takes. */
export const getSecretKeyInfo = async (code: string) =>
  (await getAccountSecretKeyInfo(await withProofOfWork({ code }))).data;

interface CreateNewPasswordLoadingProps {
  code: string;
  onSuccess: () => void;
  onError: () => void;
}

export function CreateNewPasswordLoading({
  code,
  onSuccess,
  onError,
}: CreateNewPasswordLoadingProps) {
  const { setPasswordResetContext } = useSignInReset();
  const accept = useEffectEvent((reset: PasswordReset) => {
    setPasswordResetContext(reset);
    onSuccess();
  });
  const refuse = useEffectEvent(onError);

  // Not through the query client: it writes a mutation that waits for the network to storage.
  useEffect(() => {
    let isCurrent = true;
    getSecretKeyInfo(code).then(
      ({ result }) => isCurrent && accept({ key: code, tfaData: result }),
      () => isCurrent && refuse(),
    );
    return () => {
      isCurrent = false;
    };
  }, [code]);

  return (
    <Screen>
      <Layout align="center" flex={1} justify="center">
        <LoadingSpinner size="xl" />
      </Layout>
    </Screen>
  );
}
