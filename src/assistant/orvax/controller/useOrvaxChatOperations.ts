import { getLogger } from '@frontend/logger';
import { type RefObject, useMemo } from 'react';
import type { OrvaxChatRuntime, OrvaxError, OrvaxRuntimeSnapshot } from '../runtime/types';
import { t } from '../texts';
import { resolveOrvaxRetryAction } from './retryAction';

export type RunControllerMutation = <Result>(
  operation: () => Promise<Result> | undefined,
) => Promise<Result | undefined>;

export type RuntimeRef = RefObject<OrvaxChatRuntime | undefined>;

interface ChatOperationsInputs {
  runtimeRef: RuntimeRef;
  runtimeSnapshotRef: RefObject<OrvaxRuntimeSnapshot>;
  applyControllerError: (error: OrvaxError) => void;
}

const logger = getLogger('orvax-controller');

/** The runtime shows its own failures; what it throws was not foreseen, and helps nobody to read. */
export function normalizeOrvaxThrownError(failure: unknown): OrvaxError {
  logger.error('The chat failed', { error: failure });
  return { code: 'turn_failed', message: t('ORVAX_CHAT.ERROR.TROUBLE'), retryable: true };
}

function createChatOperations({
  runtimeRef,
  runtimeSnapshotRef,
  applyControllerError,
}: ChatOperationsInputs) {
  const runControllerMutation: RunControllerMutation = async (operation) => {
    try {
      return await operation();
    } catch (failure) {
      applyControllerError(normalizeOrvaxThrownError(failure));
      return undefined;
    }
  };

  async function sendMessage(text: string): Promise<void> {
    const { requestState, streamState } = runtimeSnapshotRef.current;
    if (requestState === 'running' || streamState === 'streaming') return;
    await runControllerMutation(() => runtimeRef.current?.send(text));
  }

  async function retry(typedText?: string): Promise<void> {
    const action = resolveOrvaxRetryAction(runtimeSnapshotRef.current, typedText);
    switch (action?.kind) {
      case 'send':
        return sendMessage(action.text);
      case 'retry_tool_results':
        return runControllerMutation(() => runtimeRef.current?.retryPendingToolResults());
      case 'resume':
        return runControllerMutation(() => runtimeRef.current?.resumeStream());
    }
  }

  const stopResponse = () => runControllerMutation(() => runtimeRef.current?.cancel());

  return { runControllerMutation, sendMessage, retry, stopResponse };
}

/** Sending, trying again and stopping. The functions stay the same while their inputs do. */
export function useOrvaxChatOperations({
  runtimeRef,
  runtimeSnapshotRef,
  applyControllerError,
}: ChatOperationsInputs) {
  return useMemo(
    () => createChatOperations({ runtimeRef, runtimeSnapshotRef, applyControllerError }),
    [runtimeRef, runtimeSnapshotRef, applyControllerError],
  );
}
