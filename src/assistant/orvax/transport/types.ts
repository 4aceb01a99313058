import type { Event, Message, State, Tool } from '@ag-ui/core';

export type AgentMessage = Message;
export type AgentState = Record<string, unknown>;
export type AgentTool = Tool;

type AsOnTheWire<Sent> = Sent extends { type: infer Type extends string }
  ? Omit<Sent, 'type'> & { type: `${Type}` }
  : never;

/** An event of the agent protocol. */
export type AgentEvent = AsOnTheWire<Event>;

/** What a run is started with, or a live run is read again with. */
export interface AgentRunInput {
  threadId: string;
  /** Without one, the thread's latest run is meant. */
  runId?: string;
  messages: readonly AgentMessage[];
  state: State;
  tools: readonly AgentTool[];
}
