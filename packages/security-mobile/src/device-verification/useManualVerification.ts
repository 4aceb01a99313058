/*
 * Requests a manual review and tells whether one is open. The request goes through sendOnce
 * together with a lookup of an open review, and both give answers of the same shape. Failures are
 * logged and thrown on, so that the mutation reaches the caller's onError.
 */
import { getLogger } from '@frontend/logger';
import { sendOnce } from '@frontend/zweb-internal-handlers';
import { useMutation } from '@tanstack/react-query';
import { requestOptions } from '../initiator';
import {
  createDeviceTrustProcess,
  listDeviceTrustProcesses,
  useListDeviceTrustProcesses,
} from '../operations';
import { hasOpenManualReview } from './trustRules';

const logger = getLogger('useManualVerification');

const options = requestOptions;

const sendRequest = () => createDeviceTrustProcess({ payload: { type: 'manual' }, options });

/**
 * Gives false if no review is open. Otherwise it keeps the rest of the list's answer, such as its
 * response, and puts in a status of 'ready', so that requestReview can read it like the answer to
 * a new request.
 */
async function findRequest() {
  const { data, ...answer } = await listDeviceTrustProcesses({ options });
  return hasOpenManualReview(data.result) && { ...answer, data: { result: { status: 'ready' } } };
}

async function requestReview(): Promise<void> {
  logger.info('Starting manual verification.');
  try {
    const { data, response } = await sendOnce(sendRequest, findRequest);
    // A request can be answered and still have failed, so that status is turned into an exception
    // here.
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
  const { mutate, isPending } = useMutation({ mutationFn: requestReview });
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
  const { data, isPending } = useListDeviceTrustProcesses({ params: { options } });
  // Without data the flag is undefined rather than false; isPending tells a list that is still
  // loading from one without a review.
  return { isManualVerificationInProgress: data && hasOpenManualReview(data), isPending };
}
