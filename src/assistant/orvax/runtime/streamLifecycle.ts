/*
 * Creates the backend session, attaches to its stream, resumes it after a loss and lets go of it
 * on a stop or a change of environment. The ids of thread and run live in the shared context, and
 * without a thread nothing is attached, so ensureSession has to come before ensureConnected. A
 * lost stream goes to the reducer, which may schedule a reconnect that leads back into
 * resumeStream. Since the context can change during each request, ids are read before a wait and
 * compared after it.
 */
import { t } from '../texts';
import { buildFrontendToolDefinitions } from '../tools/capabilities';
import { isGone, isRefusal, mapCommandError } from '../transport/commandErrors';
import { type OrvaxRuntimeContext, shouldMaintainConnection } from './context';
import { emitDiagnostic } from './runtimeEvents';
import { createOrvaxStreamEventReducer } from './streamEventReducer';
import type { OrvaxError, OrvaxUiEnvironment } from './types';

const createLocalStopError = (): OrvaxError => ({
  code: 'turn_failed',
  message: t('ORVAX_CHAT.ERROR.STOPPED'),
  retryable: true,
});

const getMessage = (failure: unknown) =>
  failure instanceof Error ? failure.message : String(failure);

/** The network half of the runtime: its session, its stream, and what ends them. */
export function createOrvaxStreamLifecycle(
  context: OrvaxRuntimeContext,
  { maybeExecuteActionTool }: { maybeExecuteActionTool: () => Promise<void> },
) {
  const { transport, commandClient, commandDeliveryTracker: deliveries } = context;
  let resuming: Promise<void> | undefined;

  // The callback may name the reducer while it is still being created, because it runs only once a
  // scheduled reconnect is due.
  const reducer = createOrvaxStreamEventReducer(context, {
    reconnect: () => {
      resumeStream().catch(reducer.handleStreamError);
    },
  });

  async function ensureSession(isCleared: () => boolean): Promise<void> {
    if (context.threadId) return;
    const { key, clientRequestId } = deliveries.start({
      kind: 'create_session',
      id: 'active',
      persistedOnRestart: false,
    });
    try {
      const session = await commandClient.createSession({
        capabilityManifest: context.capabilityManifest,
        compatibility: context.compatibilityHandshake,
        clientRequestId,
      });
      // It was made for a conversation that is no longer there.
      if (isCleared()) return;
      context.chatId = session.chatId;
      context.threadId = session.threadId;
      context.applyRejectedCapabilities(session.rejectedCapabilities);
    } finally {
      // Settled on success, on failure and when the chat was cleared meanwhile, so no attempt is
      // left marked as under way. A failure still reaches the caller.
      deliveries.settle(key);
    }
    context.updateSnapshot({ compatibilityState: 'compatible' });
    context.persist();
  }

  async function ensureConnected(isRecovering: boolean): Promise<void> {
    const { threadId, activeRunId: runId } = context;
    if (!threadId) return;
    context.updateSnapshot({ connectionState: isRecovering ? 'recovering' : 'connecting' });
    const { messages, state } = transport.snapshot;
    const isAttached = await transport.connect({
      threadId,
      runId,
      messages: [...messages],
      state,
      tools: buildFrontendToolDefinitions(context.capabilityManifest, context.toolRegistry),
      isRepeating: isRecovering,
    });
    // If the transport answers false, the state is left as it is, and nothing here claims an open
    // connection.
    if (isAttached) context.updateSnapshot({ connectionState: 'open' });
  }

  async function attachAgain(): Promise<void> {
    const { threadId, activeRunId: runId } = context;
    if (!threadId || !reducer.isAnswerOwed()) return;
    try {
      // Without a run id there is nothing to ask for, yet the attaching below still happens, for
      // instance for an answer that is still pending.
      const answer = runId && (await commandClient.resumeStream({ threadId, runId }));
      // The run may have changed during the request. Asked about run A while run B has started,
      // the answer is out of date and B stays.
      if (answer && context.activeRunId === runId) context.activeRunId = answer.runId;
    } catch (failure) {
      // The run may still be there to attach to, unless nothing can be reached.
      if (!isRefusal(failure)) throw failure;
    }
    // Checked a second time because the chat may have been cleared, or the run ended, during the
    // request above.
    if (context.threadId === threadId && reducer.isAnswerOwed()) {
      await ensureConnected(true);
      // Given while nothing could be reached. Not waited for, since this may run in the same queue.
      if (context.pendingToolResults.size > 0) void context.retryPendingToolResults();
    }
  }

  /** Attaches to the active run again; a refusal ends the run, any other failure is the caller's. */
  function resumeStream(): Promise<void> {
    // Callers that come while a resume is under way share its promise, so the stream isn't
    // attached twice. It is dropped when it ends, also on failure, so that the next call tries
    // afresh.
    resuming ??= attachAgain()
      .catch((failure) => {
        // The resume command's own refusal can't get here, since attachAgain swallows it and goes
        // on to attach.
        if (!isRefusal(failure)) throw failure;
        reducer.handleStreamError(failure);
      })
      .finally(() => {
        resuming = undefined;
      });
    return resuming;
  }

  return {
    ...reducer,
    ensureSession,
    ensureConnected,
    resumeStream,

    async cancel(): Promise<void> {
      const { threadId, activeRunId: runId } = context;
      if (!threadId) return;
      transport.abort();
      // A waiting reconnect could otherwise attach again after the stop, as answers still pending
      // count as a reason to do so.
      context.reconnectManager.stop();
      // Here only the device can stop. The backend isn't told, so actions are switched off as
      // well, until the next message that is sent switches them on.
      if (!commandClient.supportsRemoteCancel) {
        context.actionExecutionEnabled = false;
        context.activeRunId = undefined;
        context.updateSnapshot({
          requestState: 'failed',
          streamState: 'failed',
          connectionState: 'closed',
          error: createLocalStopError(),
        });
        context.persist();
        return;
      }
      // Idle, since the stream that would end the turn is no longer read.
      context.updateSnapshot({
        requestState: 'idle',
        streamState: 'cancelled',
        connectionState: 'closed',
      });
      const { key, clientRequestId } = deliveries.start({
        kind: 'cancel',
        id: runId ?? 'active',
        threadId,
        runId,
        persistedOnRestart: false,
      });
      try {
        await commandClient.cancel({ threadId, runId, clientRequestId }).catch((failure) => {
          // Nothing runs in a thread that is no longer there.
          if (!isGone(failure)) throw failure;
        });
        deliveries.settle(key);
        // Forgotten only once the backend has taken the cancel or the thread is gone. After a
        // failure the id stays, but the cancelled stream state keeps isAnswerOwed false, so no
        // resume follows from it.
        context.activeRunId = undefined;
        context.updateSnapshot();
      } catch (failure) {
        context.updateSnapshot({ error: mapCommandError(failure) });
      }
      context.persist();
    },

    setUiEnvironment(environment: OrvaxUiEnvironment): void {
      context.uiEnvironment = environment;
      const { connectionState } = context.getSnapshot();
      if (shouldMaintainConnection(context)) {
        // A stream that is still connecting counts as attached, which avoids a second attempt
        // beside it. One in recovery doesn't, so it is resumed at once instead of after its
        // waiting time.
        const isAttached = connectionState === 'open' || connectionState === 'connecting';
        if (!isAttached && reducer.isAnswerOwed()) {
          context.reconnectManager.stop();
          resumeStream().catch((failure) => {
            emitDiagnostic(
              'ui_environment_resume_error',
              'Orvax failed to resume stream after UI environment change.',
              { message: getMessage(failure) },
            );
            reducer.handleStreamError(failure);
          });
        }
        // Tried whether or not the stream had to be resumed, and without waiting for that.
        maybeExecuteActionTool().catch((failure) =>
          emitDiagnostic(
            'ui_environment_action_error',
            'Orvax failed to execute action tool after UI environment change.',
            { message: getMessage(failure) },
          ),
        );
        return;
      }
      context.reconnectManager.stop();
      if (connectionState !== 'open' && connectionState !== 'recovering') return;
      transport.disconnect().catch(() => {});
      context.telemetry.track({
        name: 'stream_close',
        payload: { hasSession: context.threadId !== undefined },
      });
      // The run id is kept, so a later environment that allows a connection finds the run still
      // owed and resumes it.
      context.updateSnapshot({ connectionState: 'closed' });
    },
  };
}
