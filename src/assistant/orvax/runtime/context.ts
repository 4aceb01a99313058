import type { OrvaxTelemetry } from '../controller/telemetry';
import type { OrvaxActionExecutor } from '../tools/actionExecutor';
import type { OrvaxActionLedger } from '../tools/actionLedger';
import type { CapabilityManifest, ToolRegistry } from '../tools/types';
import type { OrvaxAgentTransport, OrvaxReconnectManager } from '../transport';
import type { OrvaxCommandClient, OrvaxCompatibilityHandshake } from '../transport/commandClient';
import type { CommandDeliveryTracker } from './commandDeliveries';
import type { OrvaxRuntimeEvent } from './runtimeEvents';
import type {
  ApprovalRequestRecord,
  OrvaxChatRuntime,
  OrvaxRuntimeSnapshot,
  OrvaxStepTimeline,
  OrvaxUiEnvironment,
  PendingToolResult,
} from './types';

/** The runtime's own state, on which its halves for the network and for device actions work. */
export interface OrvaxRuntimeContext
  extends Pick<OrvaxChatRuntime, 'getSnapshot' | 'submitToolResult' | 'retryPendingToolResults'> {
  chatId: string | undefined;
  threadId: string | undefined;
  /** The run whose answer has not ended. */
  activeRunId: string | undefined;
  actionExecutionEnabled: boolean;
  uiEnvironment: OrvaxUiEnvironment;
  approvalRequests: readonly ApprovalRequestRecord[];
  stepTimelines: readonly OrvaxStepTimeline[];
  runStartedAt: number | undefined;
  hasSeenFirstToken: boolean;

  readonly transport: OrvaxAgentTransport;
  readonly commandClient: OrvaxCommandClient;
  readonly reconnectManager: OrvaxReconnectManager;
  readonly commandDeliveryTracker: CommandDeliveryTracker;
  readonly actionLedger: OrvaxActionLedger;
  readonly actionExecutor: OrvaxActionExecutor;
  readonly toolRegistry: ToolRegistry;
  readonly telemetry: OrvaxTelemetry;
  /** Answers that the thread doesn't hold yet, by tool call. */
  readonly pendingToolResults: Map<string, PendingToolResult>;
  /** The tool calls whose arguments have all arrived. */
  readonly toolCallCompletion: Set<string>;
  readonly capabilityManifest: CapabilityManifest;
  readonly compatibilityHandshake: OrvaxCompatibilityHandshake;
  readonly now: () => number;

  /** Publishes a new snapshot, with the changes and with what the fields above hold by now. */
  updateSnapshot: (changes?: Partial<OrvaxRuntimeSnapshot>) => void;
  /** Makes the message parts anew, and publishes them. */
  refreshProjection: (options?: { allowActionExecution?: boolean }) => void;
  persist: () => void;
  applyRejectedCapabilities: (capabilityKeys: readonly string[] | undefined) => void;
  reconcilePendingToolResult: (toolCallId: string) => void;
  emitRuntimeEvent: (event: Omit<OrvaxRuntimeEvent, 'at'>) => void;
}

/**
 * A hidden chat holds no connection; it attaches to its run again when it is back. Without a network
 * it keeps trying for a while, since the customer has to hear of it, and the device may be wrong.
 */
export const shouldMaintainConnection = ({
  uiEnvironment: { isFocused, isForeground },
}: Pick<OrvaxRuntimeContext, 'uiEnvironment'>): boolean => isFocused && isForeground;
