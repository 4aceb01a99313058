import type { ZodType } from 'zod';
import type { OrvaxActionOutcome } from './actionOutcomes';

/** A render tool only shows something in the chat; an action tool does something on the device. */
export type ToolClass = 'render' | 'action';

export type JsonObject = Record<string, unknown>;

export interface OrvaxActionResult {
  outcome: OrvaxActionOutcome;
  detail?: string;
}

export interface ActionLedgerEntry {
  toolCallId: string;
  toolName: string;
  status: 'queued' | 'running' | OrvaxActionOutcome;
  updatedAt: number;
}

/** For a render tool that waits for the customer: where its card hands in the answer. */
export interface RenderAndWait {
  mapKey: string | ((args: JsonObject) => string);
  /** Tells apart what is answered under one key; the tool call's id without it. */
  getDomainId?: (args: JsonObject) => string | undefined;
}

export interface ToolDeclaration {
  name: string;
  description: string;
  toolClass: ToolClass;
  argsSchema: ZodType;
  resultSchema: ZodType;
  /** Several tools may share one key, and are then switched on and off together. */
  capabilityKey?: string;
  advertiseInCapabilityManifestByDefault?: boolean;
  replaySafe?: boolean;
  version?: number;
  supportedVersions?: number[];
  deprecated?: boolean;
  replacementName?: string;
  renderAndWait?: RenderAndWait;
}

export interface FrontendToolDescriptor extends Omit<ToolDeclaration, 'replacementName'> {
  capabilityKey: string;
  advertiseInCapabilityManifestByDefault: boolean;
  replaySafe: boolean;
  version: number;
  supportedVersions: number[];
  deprecated: boolean;
  replacementName: string | undefined;
  /** The arguments as a JSON schema, for the agent. */
  parameters: JsonObject;
  validateArgs: (value: unknown) => { ok: boolean };
  validateResult: (value: unknown) => { ok: boolean };
}

export interface ToolRegistry {
  get: (name: string) => FrontendToolDescriptor | undefined;
  /** In the order of registration. */
  list: () => readonly FrontendToolDescriptor[];
}

export interface CapabilityManifest {
  version: 1;
  toolContractVersion: number;
  screen: 'orvax_agentic_chat';
  platform: string;
  /** By capability key. */
  tools: Record<string, boolean>;
  /** By tool name, those that are switched off too. */
  toolVersions: Record<string, number>;
}

export interface FrontendToolDefinition {
  name: string;
  description: string;
  parameters: JsonObject;
}
