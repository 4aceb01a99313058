import { orvaxToolRegistry } from './registry';
import type { CapabilityManifest, FrontendToolDefinition, ToolRegistry } from './types';

/** Raised when the form of calls or answers changes for all tools at once. */
export const getOrvaxToolContractMetadata = () => ({ version: 1 });

/** Tells the agent which tools this app can run, and in which versions. */
export function buildCapabilityManifest({
  supportedActionTools,
  toolRegistry = orvaxToolRegistry,
  platform,
}: {
  supportedActionTools: readonly string[];
  toolRegistry?: ToolRegistry;
  platform: string;
}): CapabilityManifest {
  const tools = toolRegistry.list();
  return {
    version: 1,
    toolContractVersion: getOrvaxToolContractMetadata().version,
    screen: 'orvax_agentic_chat',
    platform,
    tools: Object.fromEntries(
      tools.map((tool) => [
        tool.capabilityKey,
        tool.toolClass === 'render'
          ? tool.advertiseInCapabilityManifestByDefault
          : supportedActionTools.includes(tool.name),
      ]),
    ),
    toolVersions: Object.fromEntries(tools.map(({ name, version }) => [name, version])),
  };
}

/** The tools that are switched on, as every stream is opened with them. */
export const buildFrontendToolDefinitions = (
  { tools }: CapabilityManifest,
  toolRegistry: ToolRegistry = orvaxToolRegistry,
): FrontendToolDefinition[] =>
  toolRegistry
    .list()
    .filter(({ capabilityKey }) => tools[capabilityKey] === true)
    .map(({ name, description, parameters }) => ({ name, description, parameters }));
