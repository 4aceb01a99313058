import type {
  ResumeStreamRequest,
  SendMessageRequest,
  SendToolResultRequest,
} from '../transport/commandClient';
import type { AgentEvent, AgentMessage, AgentState } from '../transport/types';

/** Each step waits for the one before it, and then for its own delay. */
export type ScriptedStep =
  | { type: 'emit'; events: readonly AgentEvent[]; delayMs?: number }
  | { type: 'pause'; delayMs: number }
  | { type: 'disconnect'; delayMs?: number; error?: Error };

export interface ScriptedPlan {
  runId?: string;
  steps: readonly ScriptedStep[];
}

/** `index` counts the earlier calls of the same command. */
type ChoosePlan<Request> = (request: Request, index: number) => ScriptedPlan | undefined;

export interface ScriptedPlanChoosers {
  onSendMessage?: ChoosePlan<SendMessageRequest>;
  onToolResult?: ChoosePlan<SendToolResultRequest>;
  onResumeStream?: ChoosePlan<ResumeStreamRequest>;
}

export interface ScriptedScenario extends ScriptedPlanChoosers {
  threadId?: string;
  chatId?: string;
  initialMessages?: readonly AgentMessage[];
  initialState?: AgentState;
}

export interface ScriptedMockOptions {
  /** Time only passes when it is told to. */
  manualTime?: boolean;
  initialTimeMs?: number;
}
