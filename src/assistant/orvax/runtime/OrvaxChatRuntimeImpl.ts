/*
 * Holds one chat conversation and turns what the transport receives into a snapshot that listeners
 * are given whole. Transport changes run through refreshProjection, which rebuilds the message
 * parts, schedules a save and may start tools that are due; other state changes reach listeners
 * through updateSnapshot. Sends, cancels, retries and tool answers go through a mutation queue,
 * and the watches they take tell a task that its conversation has been stopped or cleared. The
 * stream, action, render and turn helpers share the runtime itself as their context, so its public
 * fields are working state for them too. Call bootstrap to restore a stored session, clearSession
 * to start afresh, and destroy when done.
 */
import { createOrvaxTelemetry, type OrvaxTelemetry } from '../controller/telemetry';
import { OrvaxActionExecutor } from '../tools/actionExecutor';
import { OrvaxActionLedger } from '../tools/actionLedger';
import { orvaxToolRegistry } from '../tools/registry';
import type { ToolRegistry } from '../tools/types';
import { type OrvaxAgentTransport, OrvaxReconnectManager } from '../transport';
import type { OrvaxCommandClient } from '../transport/commandClient';
import { mapCommandError } from '../transport/commandErrors';
import { createOrvaxActionLifecycle } from './actionLifecycle';
import { readApprovalMarker } from './approvalMarker';
import { type CapabilityConfig, CapabilityState } from './capabilityState';
import { CommandDeliveryTracker, createOrvaxCommandDeliveryKey } from './commandDeliveries';
import { type OrvaxRuntimeContext, shouldMaintainConnection } from './context';
import { describeOrvaxRuntime } from './diagnostics';
import { getMessageText } from './messageContent';
import { normalizeMessageParts } from './messageParts';
import { MutationQueue } from './mutationQueue';
import { persistOrvaxRuntimeSession } from './persistence';
import { createOrvaxRenderLifecycle } from './renderLifecycle';
import {
  describeFailure,
  emitDiagnostic,
  type OrvaxMiddleware,
  type OrvaxRuntimeEvent,
  RuntimeEvents,
} from './runtimeEvents';
import { createInMemoryOrvaxKeyValueStore } from './sessionStorage';
import {
  createOrvaxSessionStore,
  type OrvaxRestoredSession,
  type OrvaxSessionStore,
} from './sessionStore';
import { createEmptyOrvaxRuntimeSnapshot } from './snapshot';
import { createOrvaxStreamLifecycle } from './streamLifecycle';
import { TransportReset } from './transportReset';
import { createOrvaxTurns } from './turns';
import type {
  ApprovalRequestRecord,
  OrvaxChatRuntime,
  OrvaxFeatureFlags,
  OrvaxRuntimeSnapshot,
  OrvaxStepTimeline,
  OrvaxUiEnvironment,
  PendingToolResult,
} from './types';

/**
 * The transport and the command client must be given. The constructor fills in the others: with
 * nothing else set, storage is in memory, the executor is built from an empty object, and
 * persistedDeliveryQueue is off.
 */
export interface OrvaxRuntimeConfig extends CapabilityConfig {
  transport: OrvaxAgentTransport;
  commandClient: OrvaxCommandClient;
  /** Without one, the conversation is gone with the runtime. */
  sessionStore?: OrvaxSessionStore;
  actionExecutor?: OrvaxActionExecutor;
  toolRegistry?: ToolRegistry;
  featureFlags?: OrvaxFeatureFlags;
  telemetry?: OrvaxTelemetry;
  middleware?: readonly OrvaxMiddleware[];
  /**
   * Supplies the times in the action ledger, the delivery tracker and the runtime events, so a
   * test that replaces it controls them together.
   */
  now?: () => number;
}

type Listener<Value> = (value: Value) => void;

const PERSIST_DELAY_MS = 500;
/** For text that is arriving: its stream brings it again, and each write is of the whole chat. */
const STREAMED_PERSIST_DELAY_MS = 5000;

/** Owns one conversation on the device, and publishes it as one snapshot. */
export class OrvaxChatRuntimeImpl implements OrvaxChatRuntime, OrvaxRuntimeContext {
  chatId: string | undefined;
  threadId: string | undefined;
  /**
   * Set while a run may still be producing output. It decides whether resumeStream shows 'running'
   * or 'idle', whether refreshCapabilities reconnects, and whether the last restored message
   * counts as complete.
   */
  activeRunId: string | undefined;
  /**
   * Goes up when setDraftText really changes the text. The emptying of the draft in send doesn't
   * raise it.
   */
  draftRevision = 0;
  actionExecutionEnabled = true;
  uiEnvironment: OrvaxUiEnvironment = {
    isFocused: true,
    isForeground: true,
    isNetworkAvailable: true,
  };
  approvalRequests: readonly ApprovalRequestRecord[] = [];
  stepTimelines: readonly OrvaxStepTimeline[] = [];
  runStartedAt: number | undefined;
  hasSeenFirstToken = false;

  readonly transport: OrvaxAgentTransport;
  readonly commandClient: OrvaxCommandClient;
  readonly actionExecutor: OrvaxActionExecutor;
  readonly toolRegistry: ToolRegistry;
  readonly telemetry: OrvaxTelemetry;
  readonly now: () => number;
  readonly reconnectManager = new OrvaxReconnectManager();
  readonly actionLedger = new OrvaxActionLedger();
  readonly commandDeliveryTracker: CommandDeliveryTracker;
  /**
   * Answers to tool calls that have yet to be reconciled, by tool call id. They are saved with the
   * session, so they outlive a restart. Take one out through reconcilePendingToolResult, which
   * also releases its claim and settles its delivery.
   */
  readonly pendingToolResults = new Map<string, PendingToolResult>();
  readonly toolCallCompletion = new Set<string>();

  /**
   * Replaced by a new object on an update, not changed in place, so a listener can compare by
   * identity.
   */
  #snapshot = createEmptyOrvaxRuntimeSnapshot();
  /**
   * A count and not a flag, so that nobody has to reset it. A task that starts at 2 is stopped
   * once cancel makes it 3, while the next task starts at 3 and runs freely.
   */
  #stopRequests = 0;
  #isDestroyed = false;
  #persistTimer: ReturnType<typeof setTimeout> | undefined;
  /**
   * The delay the pending timer was set with, kept so that a more urgent save can replace a slower
   * one.
   */
  #persistDelayMs = 0;
  readonly #featureFlags: OrvaxFeatureFlags;
  readonly #sessionStore: OrvaxSessionStore;
  readonly #events: RuntimeEvents;
  readonly #listeners = new Set<Listener<OrvaxRuntimeSnapshot>>();
  readonly #capabilities: CapabilityState;
  readonly #reset: TransportReset;
  readonly #actions: ReturnType<typeof createOrvaxActionLifecycle>;
  readonly #rendering: ReturnType<typeof createOrvaxRenderLifecycle>;
  readonly #lifecycle: ReturnType<typeof createOrvaxStreamLifecycle>;
  readonly #turns: ReturnType<typeof createOrvaxTurns>;
  readonly #unsubscribeFromTransport: () => void;

  /**
   * Takes the failures that a task didn't handle itself. The customer sees them as a technical
   * error without a retry, so a task whose failure deserves better must catch it, as resumeStream
   * does.
   */
  readonly #mutations = new MutationQueue((error) => {
    const otherwise = 'Orvax mutation failed.';
    const details = describeFailure(error, otherwise);
    emitDiagnostic('mutation_queue_error', 'Orvax mutation queue task failed.', details);
    const message = error.message || otherwise;
    this.updateSnapshot({
      error: { code: 'turn_failed', message, retryable: false, isTechnical: true },
    });
  });

  constructor(config: OrvaxRuntimeConfig) {
    this.transport = config.transport;
    this.commandClient = config.commandClient;
    this.actionExecutor = config.actionExecutor ?? new OrvaxActionExecutor({});
    this.toolRegistry = config.toolRegistry ?? orvaxToolRegistry;
    this.telemetry = config.telemetry ?? createOrvaxTelemetry();
    this.now = config.now ?? Date.now;
    this.commandDeliveryTracker = new CommandDeliveryTracker(this.now);
    this.#featureFlags = config.featureFlags ?? { persistedDeliveryQueue: false };
    this.#sessionStore =
      config.sessionStore ?? createOrvaxSessionStore(createInMemoryOrvaxKeyValueStore());
    this.#events = new RuntimeEvents(config.middleware);
    this.#capabilities = new CapabilityState(config, this.#featureFlags);
    this.#reset = new TransportReset(this.transport, (details) =>
      emitDiagnostic(
        'transport_reset_timeout',
        'Orvax transport reset timed out. Updates were re-enabled.',
        details,
      ),
    );
    // The order matters from here on. The action lifecycle takes the ledger, executor and registry
    // out of the context as it is created, so these must be set by now; the stream lifecycle needs
    // the actions, and the turns need the stream lifecycle. Subscribing comes last, since the
    // callbacks use them.
    this.#actions = createOrvaxActionLifecycle(this);
    this.#rendering = createOrvaxRenderLifecycle(this);
    this.#lifecycle = createOrvaxStreamLifecycle(this, this.#actions);
    this.#turns = createOrvaxTurns(this, this.#lifecycle);
    this.#unsubscribeFromTransport = this.transport.subscribe({
      onEvent: (event) => {
        // What arrives during a reset may still belong to the conversation that was just left, and
        // would be written into the new one.
        if (!this.#reset.isUnderWay) this.#lifecycle.handleEvent(event);
      },
      onChange: () => {
        if (this.#reset.isUnderWay) return;
        // No tool falls due by a piece of text, and looking for one takes as long as the chat is.
        this.refreshProjection({ allowActionExecution: !this.#lifecycle.isWriting() });
        this.#lifecycle.settleTurn();
      },
      onClose: (failure) => this.#lifecycle.handleStreamError(failure),
    });
  }

  get capabilityManifest() {
    return this.#capabilities.manifest;
  }

  get compatibilityHandshake() {
    return this.#capabilities.handshake;
  }

  // The snapshot

  getSnapshot = (): OrvaxRuntimeSnapshot => this.#snapshot;

  /**
   * Doesn't call the listener with the present snapshot; read that with getSnapshot. The same
   * function added twice is held once, and either of the returned functions removes it.
   */
  subscribe = (listener: Listener<OrvaxRuntimeSnapshot>): (() => void) => {
    this.#listeners.add(listener);
    return () => void this.#listeners.delete(listener);
  };

  /**
   * Merges the changes, then works out the remaining fields from the runtime's own state, so a
   * chatId or isStreaming passed in is overwritten. Without changes it republishes after a map or
   * ledger was altered. A connectionState of 'connecting' makes isStreaming true even while
   * streamState is 'idle'.
   */
  updateSnapshot(changes: Partial<OrvaxRuntimeSnapshot> = {}): void {
    if (this.#isDestroyed) return;
    const next = { ...this.#snapshot, ...changes };
    this.#snapshot = {
      ...next,
      chatId: this.chatId ?? '',
      threadId: this.threadId ?? '',
      pendingToolResultCount: this.pendingToolResults.size,
      pendingCommandDeliveries: this.commandDeliveryTracker.list(),
      stepTimelines: this.stepTimelines,
      actionLedger: this.actionLedger.snapshot(),
      rejectedCapabilities: this.#capabilities.rejected,
      isStreaming: next.streamState === 'streaming' || next.connectionState === 'connecting',
    };
    this.emit();
  }

  emit(): void {
    // Goes over a copy, so listeners may subscribe or unsubscribe while being called. The snapshot
    // is read anew for each one: if a listener updates it, those after it get the newer one and
    // not a stale one.
    for (const listener of [...this.#listeners]) listener(this.#snapshot);
  }

  /**
   * Rebuilds the message parts from the transport, the ledger, the approvals and the pending
   * answers. Call it after changing one of these, since updateSnapshot alone leaves the parts as
   * they were.
   */
  refreshProjection({ allowActionExecution = true } = {}): void {
    const { messages, state } = this.transport.snapshot;
    const { messageParts: previous, agentMessages, activeActionState } = this.#snapshot;
    // An answer that gets further has a new cut ahead of it, not one more of the same.
    if (messages !== agentMessages) this.reconnectManager.noteProgress();
    const pending = [...this.pendingToolResults].map(
      ([toolCallId, { result }]) => [toolCallId, result] as const,
    );
    const messageParts = normalizeMessageParts({
      messages,
      state,
      toolCallCompletion: this.toolCallCompletion,
      actionLedger: this.actionLedger,
      approvalRequests: this.approvalRequests,
      pendingToolResultsByCallId: new Map(pending),
      activeActionToolCallId: activeActionState?.toolCallId,
      toolRegistry: this.toolRegistry,
      previous,
    });
    // While an answer is being written this asks for the 5000 ms delay, otherwise undefined
    // selects the default of 500 ms.
    this.#persistThrottled(this.#lifecycle.isWriting() ? STREAMED_PERSIST_DELAY_MS : undefined);
    this.updateSnapshot({ messageParts, agentMessages: messages, agentState: state });
    if (!allowActionExecution) return;
    // Not waited for, so that the refresh stays synchronous however long a tool takes. A refresh
    // that comes while an action is running starts no second one, because activeActionState is
    // set.
    void this.#actions.maybeExecuteActionTool();
    void this.#rendering.maybeAcknowledgeRenderTool();
  }

  // The customer's turn

  send = async (text: string): Promise<void> => {
    const trimmed = text.trim();
    if (!trimmed) return;
    // At once, since the task may wait, and a text that is still there would be sent again.
    if (this.#snapshot.draftText.trim() === trimmed) this.updateSnapshot({ draftText: '' });
    await this.#sendMessage(trimmed);
  };

  #sendMessage(text: string): Promise<void> {
    // Taken when the message is handed over, not when its task starts, so a message still waiting
    // in the queue when the chat is cleared isn't sent into the next one.
    const isCleared = this.#watchForClearing();
    return this.enqueueMutation(() => {
      // The stop count is taken as the task starts. A cancel that came while the message was still
      // waiting doesn't count against it; one that comes during the send does.
      if (!isCleared()) return this.#turns.send(text, this.#watchForStop(isCleared));
    });
  }

  /**
   * Compares versions instead of asking whether a reset is under way, so a reset that has begun
   * and ended meanwhile still counts.
   */
  #watchForClearing(): () => boolean {
    const { version } = this.#reset;
    return () => this.#isDestroyed || this.#reset.version !== version;
  }

  #watchForStop(isCleared: () => boolean) {
    const stopRequests = this.#stopRequests;
    return { isCleared, isStopped: () => this.#stopRequests > stopRequests || isCleared() };
  }

  /** Ends what is being attached at once, since its task would hold up the rest. */
  cancel = (): Promise<void> => {
    // Counted before the abort, so that a send woken by the abort already finds itself stopped.
    // Both happen outside the queue; the tidying up waits its turn in it.
    this.#stopRequests += 1;
    this.transport.abort();
    return this.enqueueMutation(() => this.#lifecycle.cancel());
  };

  /**
   * Resolves to true once sendAnswer reports the answer as taken. It gives false when the runtime
   * is destroyed or takeAnswer returns nothing, and then no delivery is queued. The action
   * lifecycle goes on to its next due action on false.
   */
  submitToolResult: OrvaxChatRuntime['submitToolResult'] = async (answer) => {
    const pending = this.#isDestroyed ? undefined : this.#turns.takeAnswer(answer);
    if (!pending) return false;
    let isTaken = false;
    const delivery = this.enqueueMutation(async () => {
      isTaken = await this.#turns.sendAnswer(pending);
    });
    // The answer is shown and saved before its delivery is waited for, so a slow connection or a
    // closed app doesn't lose it.
    this.refreshProjection();
    this.persist();
    await delivery;
    return isTaken;
  };

  /**
   * Both watches are taken as the task starts. A clearing that came before needs no watch, because
   * clearSession has emptied the pending answers.
   */
  retryPendingToolResults = (): Promise<void> =>
    this.enqueueMutation(() =>
      this.#turns.retryPendingToolResults(this.#watchForStop(this.#watchForClearing())),
    );

  resumeStream = (): Promise<void> =>
    this.enqueueMutation(async () => {
      const requestState = this.activeRunId ? 'running' : 'idle';
      this.updateSnapshot({ requestState, streamState: 'idle', error: undefined });
      // Caught here, since the queue's own handler would turn a lost connection into a failed turn
      // without a retry.
      await this.#lifecycle.resumeStream().catch(this.#lifecycle.handleStreamError);
    });

  /**
   * Queued, so the error it removes is the one shown when its turn comes. If there is none by
   * then, no event goes out.
   */
  dismissError = (): Promise<void> =>
    this.enqueueMutation(() => {
      const { error } = this.#snapshot;
      if (!error) return;
      this.updateSnapshot({ error: undefined });
      this.emitRuntimeEvent({ kind: 'error_dismissed', code: error.code });
    });

  setDraftText = (draftText: string): void => {
    if (draftText === this.#snapshot.draftText) return;
    this.draftRevision += 1;
    this.updateSnapshot({ draftText });
    this.#persistThrottled();
  };

  setUiEnvironment = (environment: OrvaxUiEnvironment): void => {
    if (!this.#isDestroyed) this.#lifecycle.setUiEnvironment(environment);
  };

  enqueueMutation(task: () => unknown): Promise<void> {
    return this.#mutations.enqueue(task);
  }

  claimToolResultSubmission = (
    ...claim: Parameters<ReturnType<typeof createOrvaxTurns>['claimToolResultSubmission']>
  ) => this.#turns.claimToolResultSubmission(...claim);

  /**
   * Ends the wait for an answer. The decision has to be read before the entry is deleted. The save
   * is immediate and not throttled, so that a restart right after doesn't find the answer still
   * pending.
   */
  reconcilePendingToolResult(toolCallId: string): void {
    this.#keepDecision(this.pendingToolResults.get(toolCallId));
    this.pendingToolResults.delete(toolCallId);
    this.#turns.releaseClaim(toolCallId);
    this.commandDeliveryTracker.settle(
      createOrvaxCommandDeliveryKey('send_tool_result', toolCallId),
    );
    this.updateSnapshot();
    this.persist();
  }

  /** The thread may hold in place of an approval only what came of it. */
  #keepDecision(pending: PendingToolResult | undefined): void {
    const decision = readApprovalMarker(pending?.transportContent ?? '');
    if (!pending || !decision) return;
    // The ledger records whether the matter was settled, not how the approval was worded:
    // 'declined' stays as it is, and another outcome becomes 'completed'.
    const outcome = decision.outcome === 'declined' ? 'declined' : 'completed';
    this.actionLedger.markSettled(pending.toolCallId, pending.toolName, outcome, this.now());
  }

  // The conversation's life

  bootstrap = async (): Promise<void> => {
    // Shows the stored conversation first and connects afterwards, so it can be read without a
    // network. A failed resume is caught and published, and the completed event still follows.
    this.emitRuntimeEvent({ kind: 'bootstrap_started', threadId: this.threadId });
    const session = this.#sessionStore.read();
    if (session) this.#seedSession(session);
    else this.updateSnapshot({ draftText: this.#sessionStore.readDraft() });
    if (shouldMaintainConnection(this)) {
      try {
        await this.#lifecycle.resumeStream();
      } catch (failure) {
        emitDiagnostic(
          'bootstrap_error',
          'Orvax bootstrap failed while resuming the stream.',
          describeFailure(failure, 'Orvax bootstrap failed.'),
        );
        this.updateSnapshot({ connectionState: 'failed', error: mapCommandError(failure) });
      }
    }
    // Written over an open card, it goes out with the answer to that.
    const unsent = this.#lifecycle.isAnswerOwed() ? undefined : this.#turns.getUnsentText();
    // Not waited for: the conversation can be read meanwhile.
    if (unsent) void this.#sendMessage(unsent);
    this.emitRuntimeEvent({ kind: 'bootstrap_completed', threadId: this.threadId });
  };

  /**
   * Fills the ledger, the pending answers and the completed call ids before refreshProjection,
   * which builds the parts from them. Otherwise calls that were already answered could appear
   * open.
   */
  #seedSession(session: OrvaxRestoredSession): void {
    this.chatId = session.chatId;
    this.threadId = session.threadId;
    this.activeRunId = session.activeRunId;
    this.actionLedger.hydrate(session.actionLedger);
    this.commandDeliveryTracker.hydrate(session.pendingCommandDeliveries);
    for (const pending of session.pendingToolResults) {
      this.pendingToolResults.set(pending.toolCallId, pending);
    }
    // The last message's calls may still be arriving, and are then sent again.
    for (const message of session.messages.slice(0, session.activeRunId ? -1 : undefined)) {
      if (message.role !== 'assistant') continue;
      // With three messages and a run still active, slice(0, -1) leaves the first two here;
      // without a run, the undefined end takes in all three.
      for (const { id } of message.toolCalls ?? []) this.toolCallCompletion.add(id);
    }
    this.transport.setMessages(session.messages);
    this.transport.setState(session.state);
    this.updateSnapshot({
      draftText: session.draftText,
      streamState: session.isStopped ? 'cancelled' : 'idle',
    });
    // Shows the messages without starting tools, since the stream hasn't been resumed yet and
    // stored parts may be behind the thread.
    this.refreshProjection({ allowActionExecution: false });
    const { recoveredRunningActionCount: recoveredActionCount } = session;
    if (recoveredActionCount === 0) return;
    emitDiagnostic(
      'persisted_action_status_normalized',
      'Orvax normalized unfinished persisted action entries while restoring the session.',
      { threadId: session.threadId, recoveredActionCount },
    );
  }

  clearSession = (): void => {
    clearTimeout(this.#persistTimer);
    // Before the fields are emptied, so that late transport updates are ignored and sends that
    // hold the old version give up.
    this.beginTransportReset();
    this.refreshCapabilityState();
    this.chatId = undefined;
    this.threadId = undefined;
    this.activeRunId = undefined;
    this.draftRevision = 0;
    this.actionLedger.hydrate([]);
    this.commandDeliveryTracker.clear();
    this.pendingToolResults.clear();
    this.#turns.clear();
    this.toolCallCompletion.clear();
    this.stepTimelines = [];
    this.approvalRequests = [];
    this.runStartedAt = undefined;
    this.hasSeenFirstToken = false;
    this.actionExecutionEnabled = true;
    this.transport.setMessages([]);
    this.transport.setState({});
    this.#sessionStore.clear();
    // Replaced whole, which also drops the draft, the error and the message parts. The update
    // after it fills in the derived fields and tells the listeners.
    this.#snapshot = createEmptyOrvaxRuntimeSnapshot();
    this.updateSnapshot();
    this.emitRuntimeEvent({ kind: 'session_cleared' });
  };

  beginTransportReset(): void {
    this.reconnectManager.stop();
    this.#reset.begin();
  }

  /**
   * Leaves the stored session in place, unlike clearSession, so a later runtime can restore it.
   * The pending save must come before the destroyed flag, as persist does nothing once that is
   * set. A second call has no effect.
   */
  destroy = (): void => {
    if (this.#isDestroyed) return;
    this.#mutations.close();
    this.#flushPendingPersist();
    this.#isDestroyed = true;
    this.reconnectManager.stop();
    this.#reset.stop();
    this.#listeners.clear();
    this.#events.clear();
    this.#unsubscribeFromTransport();
    this.transport.disconnect().catch(() => {});
    this.transport.destroy();
  };

  // What the agent may ask of the app

  refreshCapabilityState(): void {
    this.#capabilities.refresh();
  }

  /**
   * Doesn't publish by itself: the snapshot shows the rejected keys from the next updateSnapshot
   * on.
   */
  applyRejectedCapabilities(keys: readonly string[] | undefined): void {
    this.#capabilities.reject(keys);
  }

  /**
   * Reconnects when a run is active and a connection should be held; otherwise the new manifest is
   * just kept. The old connection is fully closed before ensureConnected opens another.
   */
  async refreshCapabilities(): Promise<void> {
    this.refreshCapabilityState();
    const { tools, toolContractVersion } = this.capabilityManifest;
    const toolCount = Object.keys(tools).length;
    this.emitRuntimeEvent({ kind: 'capabilities_refreshed', toolCount, toolContractVersion });
    if (!this.threadId || !this.activeRunId || !shouldMaintainConnection(this)) return;
    this.transport.abort();
    await this.transport.disconnect();
    await this.#lifecycle.ensureConnected(true);
  }

  // Keeping the conversation

  persist(): void {
    // Writes at once and takes the place of a scheduled save. Without a thread id it stores a
    // draft; with one, the whole session.
    if (this.#isDestroyed) return;
    clearTimeout(this.#persistTimer);
    this.#persistTimer = undefined;
    // Ahead of the snapshot while the events of one piece of the stream are taken in. An answer
    // whose run is over is never read again, so its last words must not be missing here.
    const { messages: agentMessages, state: agentState } = this.transport.snapshot;
    if (!this.threadId) {
      // No message has reached the backend, so the last one has to be sent anew.
      const texts = [...agentMessages.slice(-1).map(getMessageText), this.#snapshot.draftText];
      // A last message 'Hi' and a draft 'and thanks' are stored as two lines of one draft, which
      // bootstrap puts back into the input. Empty texts are left out, so no blank line appears.
      this.#sessionStore.writeDraft(texts.filter(Boolean).join('\n'));
      return;
    }
    persistOrvaxRuntimeSession({
      sessionStore: this.#sessionStore,
      chatId: this.chatId,
      threadId: this.threadId,
      activeRunId: this.activeRunId,
      snapshot: {
        ...this.#snapshot,
        agentMessages,
        agentState,
        // The published list still holds one that has just been settled.
        pendingCommandDeliveries: this.commandDeliveryTracker.listPersisted(),
      },
      actionLedger: this.actionLedger.snapshot(),
      pendingToolResults: this.pendingToolResults,
      featureFlags: this.#featureFlags,
      toolRegistry: this.toolRegistry,
      now: this.now,
    });
  }

  /**
   * A pending save isn't pushed back by further changes, so steady typing or streaming can't put
   * it off forever. With a 5000 ms timer pending, a 500 ms request replaces it; with 500 ms
   * pending, a 5000 ms request is dropped, since the earlier save covers it.
   */
  #persistThrottled(delayMs = PERSIST_DELAY_MS): void {
    if (this.#persistTimer !== undefined && this.#persistDelayMs <= delayMs) return;
    clearTimeout(this.#persistTimer);
    this.#persistDelayMs = delayMs;
    this.#persistTimer = setTimeout(() => this.persist(), delayMs);
  }

  #flushPendingPersist(): void {
    if (this.#persistTimer !== undefined) this.persist();
  }

  // Telling others

  subscribeToEvents(listener: Listener<OrvaxRuntimeEvent>): () => void {
    return this.#events.subscribe(listener);
  }

  emitRuntimeEvent(event: Omit<OrvaxRuntimeEvent, 'at'>): void {
    this.#events.emit({ ...event, at: this.now() } as OrvaxRuntimeEvent);
  }

  getDiagnostics() {
    return describeOrvaxRuntime(this);
  }
}

export const createOrvaxChatRuntime = (config: OrvaxRuntimeConfig): OrvaxChatRuntimeImpl =>
  new OrvaxChatRuntimeImpl(config);
