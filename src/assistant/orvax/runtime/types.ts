import type { OrvaxActionOutcome } from '../tools/actionOutcomes';
import type { ActionLedgerEntry, JsonObject, ToolClass } from '../tools/types';
import type { AgentMessage } from '../transport/types';

export type OrvaxAgentMessage = AgentMessage;

// What the backend asks the customer to approve

export type TradeSide = 'buy' | 'sell';

export interface ApprovalMoneyValue {
  /** Decimal text. */
  amount: string;
  asset: string;
}

export interface V2ExecuteDetails {
  kind: 'v2_execute';
  side: TradeSide | undefined;
  /** What is spent. */
  amounts: ApprovalMoneyValue[];
  /** What is bought or sold. */
  quotes: { asset: string; amount?: string }[];
  quoteId: string | undefined;
  /** "balance" for the balance of the account. */
  fundingType: string | undefined;
  trackingRef: string | undefined;
  portfolioPlanRefId: string | undefined;
}

export interface ApprovalReviewQuote {
  spend: ApprovalMoneyValue;
  receive: ApprovalMoneyValue;
  unitPrice: ApprovalMoneyValue | undefined;
  fee: ApprovalMoneyValue | undefined;
  total: ApprovalMoneyValue | undefined;
}

export interface ApprovalReviewLeg {
  asset: string;
  quote: ApprovalReviewQuote;
}

interface ReviewBase {
  source: string | undefined;
  exact: boolean | undefined;
  side: TradeSide;
  paymentMethodLabel: string | undefined;
  quoteId: string | undefined;
}

export interface TradeQuoteReview extends ReviewBase {
  kind: 'trade_quote_preview';
  quote: ApprovalReviewQuote;
}

export interface MultiTradeQuoteReview extends ReviewBase {
  kind: 'multi_trade_quote_preview';
  spendCurrency: string | undefined;
  /** At least one. */
  legs: ApprovalReviewLeg[];
  totalSpend: ApprovalMoneyValue | undefined;
  totalFee: ApprovalMoneyValue | undefined;
  total: ApprovalMoneyValue | undefined;
}

export type ApprovalReview = TradeQuoteReview | MultiTradeQuoteReview;

/** A tool call that the backend has paused until the customer agrees. */
export interface ApprovalRequestRecord {
  /** The id of the paused tool call. */
  approvalId: string;
  toolName: string;
  arguments: JsonObject | undefined;
  /** Only for tools whose arguments the app knows. */
  details: V2ExecuteDetails | undefined;
  approvalDetails: JsonObject | undefined;
  review: ApprovalReview | undefined;
  interruptionId: string | null | undefined;
  createdAt: number;
  source: 'backend_interruption';
  submissionMode: 'tool_approval_marker';
}

export type OrvaxStepStatus = 'active' | 'done' | 'failed';

export interface OrvaxStepTimeline {
  id: string;
  createdAt: number;
  title: string;
  steps: { id: string; label: string; status: OrvaxStepStatus }[];
}

// The conversation as the screen draws it

export type OrvaxToolStatus = 'streaming' | 'awaiting_response' | 'running' | OrvaxActionOutcome;

/** `createdAt` orders parts within their conversation; it is a place and not a time. */
interface PartBase {
  id: string;
  createdAt: number;
}

interface WithResult {
  status: OrvaxToolStatus;
  resultJson?: JsonObject;
  /** `pending_local` while the thread does not hold the app's own answer yet. */
  resultSource?: 'pending_local' | 'tool_message';
}

export interface OrvaxTextMessagePart extends PartBase {
  kind: 'text_message';
  role: 'user' | 'assistant';
  text: string;
}

export interface OrvaxReasoningMessagePart extends PartBase {
  kind: 'reasoning_message';
  text: string;
}

export interface OrvaxToolCallPart extends PartBase, WithResult {
  kind: 'tool_call';
  toolCallId: string;
  toolName: string;
  /** Absent for a tool that the backend runs itself. */
  toolClass: ToolClass | undefined;
  parseState: 'streaming' | 'ready' | 'invalid';
  args?: JsonObject;
  /** The arguments' JSON text as far as it has arrived. */
  argsText: string;
  /** The assistant message that made the call. */
  parentMessageId: string;
}

/** Stands where the paused tool call would. */
export interface OrvaxApprovalRequest extends PartBase, ApprovalRequestRecord, WithResult {
  kind: 'approval_request';
  /** The same as `approvalId`. */
  toolCallId: string;
}

export type OrvaxMessagePart =
  OrvaxTextMessagePart | OrvaxReasoningMessagePart | OrvaxToolCallPart | OrvaxApprovalRequest;

// Commands and their answers

export interface PendingToolResult {
  toolCallId: string;
  toolName: string;
  result: JsonObject;
  /** Sent in place of the result's JSON. */
  transportContent?: string;
  clientRequestId: string;
}

export interface OrvaxCommandDelivery {
  key: string;
  kind: string;
  clientRequestId: string;
  threadId?: string;
  runId?: string;
  persistedOnRestart: boolean;
  startedAt: number;
}

export interface OrvaxFeatureFlags {
  /** Keeps answers that the thread has not confirmed over a restart. */
  persistedDeliveryQueue: boolean;
}

/** What the device keeps of a conversation. */
export interface OrvaxPersistedSession {
  chatId: string | undefined;
  threadId: string;
  activeRunId: string | undefined;
  messages: readonly OrvaxAgentMessage[];
  state: JsonObject;
  actionLedger: readonly ActionLedgerEntry[];
  pendingCommandDeliveries: readonly OrvaxCommandDelivery[];
  pendingToolResults: readonly (PendingToolResult & { updatedAt: number })[];
  draftText: string;
  updatedAt: number;
  /** The customer has stopped the last answer, which would otherwise look broken off. */
  isStopped?: boolean;
}

// The runtime

export interface OrvaxError {
  code: string;
  message: string;
  retryable: boolean;
  /** The message is a program's or the backend's own: for support, and not for the customer. */
  isTechnical?: boolean;
}

/** Never changed in place: every change of the conversation gives a new one. */
export interface OrvaxRuntimeSnapshot {
  chatId: string;
  threadId: string;
  requestState: 'idle' | 'running' | 'failed';
  streamState: 'idle' | 'streaming' | 'cancelled' | 'failed';
  connectionState: 'idle' | 'connecting' | 'recovering' | 'open' | 'closed' | 'failed';
  draftText: string;
  pendingToolResultCount: number;
  pendingCommandDeliveries: readonly OrvaxCommandDelivery[];
  messageParts: readonly OrvaxMessagePart[];
  stepTimelines: readonly OrvaxStepTimeline[];
  agentMessages: readonly OrvaxAgentMessage[];
  agentState: JsonObject;
  /** Oldest update first. */
  actionLedger: readonly ActionLedgerEntry[];
  isStreaming: boolean;
  rejectedCapabilities: readonly string[];
  compatibilityState: string;
  activeActionState?: { toolCallId: string; toolName: string };
  error?: OrvaxError;
}

/** Whether the chat may hold a connection now. */
export interface OrvaxUiEnvironment {
  isFocused: boolean;
  isForeground: boolean;
  isNetworkAvailable: boolean;
}

/** What the screen asks of the runtime. */
export interface OrvaxChatRuntime {
  getSnapshot: () => OrvaxRuntimeSnapshot;
  /** Called with every new snapshot; returns what ends it. */
  subscribe: (listener: (snapshot: OrvaxRuntimeSnapshot) => void) => () => void;
  bootstrap: () => Promise<void>;
  send: (text: string) => Promise<void>;
  cancel: () => Promise<void>;
  resumeStream: () => Promise<void>;
  /** Whether the answer was taken; a second one for the same call is not. */
  submitToolResult: (
    answer: Pick<PendingToolResult, 'toolCallId' | 'toolName' | 'result' | 'transportContent'>,
  ) => Promise<boolean>;
  retryPendingToolResults: () => Promise<void>;
  dismissError: () => Promise<void>;
  setDraftText: (text: string) => void;
  setUiEnvironment: (environment: OrvaxUiEnvironment) => void;
  clearSession: () => void;
  /** For support: nothing of what was written or answered. */
  getDiagnostics: () => object;
  destroy: () => void;
}
