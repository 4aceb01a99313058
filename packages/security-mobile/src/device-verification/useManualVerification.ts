import { getLogger } from '@frontend/logger';
import { useMutation } from '@tanstack/react-query';
import { requestOptions } from '../initiator';
import { createDeviceTrustProcess, useListDeviceTrustProcesses } from '../operations';
import { hasOpenManualReview } from './trustRules';

const logger = getLogger('useManualVerification');

async function requestReview(): Promise<void> {
  logger.info('Starting manual verification.');
  try {
    const { data, response } = await createDeviceTrustProcess({
      payload: { type: 'manual' },
      options: requestOptions,
    });
    if (data.result.status === 'failed') {
      const traceId = response.headers.get('x-trace-id');
      throw new Error(`Failed to start manual verification. See x-trace-id: "${traceId}"`);
    }
  } catch (error) {
    logger.error(
      'Failed to start manual verification Error while calling createDeviceTrustProcess.',
      { error },
    );
    throw error;
  }
}

export function useManualVerification({
  onSuccess,
  onError,
}: Record<'onSuccess' | 'onError', () => void>) {
  const { mutate, isPending } = useMutation({ mutationFn: requestReview, networkMode: 'always' });
  // Given with the call, these are dropped once the screen has gone.
  const startManualVerification = () =>
    mutate(undefined, {
      onSuccess() {
        logger.info('Manual verification started successfully.');
        onSuccess();
      },
      onError(error) {
        logger.error('Failed to start manual verification.', { error });
        onError();
      },
    });
  return { startManualVerification, isPending };
}

export function useIsManualVerificationInProgress() {
  const { data, isPending } = useListDeviceTrustProcesses({ params: { options: requestOptions } });
  return { isManualVerificationInProgress: data && hasOpenManualReview(data), isPending };
}
