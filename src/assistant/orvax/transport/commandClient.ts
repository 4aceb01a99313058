import type { CapabilityManifest, JsonObject } from '../tools/types';

/** What the device tells of itself, for the backend to refuse what it no longer speaks. */
export type OrvaxCompatibilityHandshake = JsonObject;

export interface CreateSessionRequest {
  capabilityManifest: CapabilityManifest;
  compatibility: OrvaxCompatibilityHandshake;
  clientRequestId: string;
}

export interface CreateSessionAnswer {
  chatId: string;
  threadId: string;
  /** Capability keys. */
  rejectedCapabilities?: string[];
}

export interface SendMessageRequest {
  threadId: string;
  chatId: string;
  text: string;
  /** Sent again, it gives the run that it started before. It is also the id of the message. */
  clientRequestId: string;
}

export interface SendMessageAnswer {
  runId: string;
  chatId: string;
  threadId: string;
}

export interface SendToolResultRequest {
  threadId: string;
  toolCallId: string;
  result: JsonObject;
  /** Becomes the result's content in place of the JSON. */
  transportContent?: string;
  clientRequestId: string;
}

export interface CancelRequest {
  threadId: string;
  runId?: string;
  clientRequestId: string;
}

export interface ResumeStreamRequest {
  threadId: string;
  runId: string;
}

/** The commands that change a conversation on the backend. Each fails by rejecting. */
export interface OrvaxCommandClient {
  /** Without it, an answer is only stopped on the device. */
  readonly supportsRemoteCancel: boolean;
  createSession: (request: CreateSessionRequest) => Promise<CreateSessionAnswer>;
  sendMessage: (request: SendMessageRequest) => Promise<SendMessageAnswer>;
  sendToolResult: (request: SendToolResultRequest) => Promise<void>;
  cancel: (request: CancelRequest) => Promise<void>;
  /** Names the run whose stream is to be attached. */
  resumeStream: (request: ResumeStreamRequest) => Promise<{ runId: string }>;
}
