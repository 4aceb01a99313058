import type { FrontendToolDescriptor, ToolRegistry } from '../tools/types';
import type { OrvaxChatRuntime, OrvaxMessagePart, OrvaxToolCallPart } from './types';

const ACKNOWLEDGED = { outcome: 'acknowledged' };

const needsNobody = (descriptor: FrontendToolDescriptor | undefined): boolean =>
  descriptor?.toolClass === 'render' &&
  !descriptor.renderAndWait &&
  descriptor.validateResult(ACKNOWLEDGED).ok;

/** Answers the tools that only show something, so that the agent goes on. */
export function createOrvaxRenderLifecycle({
  toolRegistry,
  getSnapshot,
  submitToolResult,
}: Pick<OrvaxChatRuntime, 'getSnapshot' | 'submitToolResult'> & { toolRegistry: ToolRegistry }) {
  const isDue = (part: OrvaxMessagePart): part is OrvaxToolCallPart =>
    part.kind === 'tool_call' &&
    part.status === 'awaiting_response' &&
    part.toolClass === 'render' &&
    part.args !== undefined &&
    needsNobody(toolRegistry.get(part.toolName));

  return {
    /** One at a time: each answer changes the snapshot, after which this is called again. */
    async maybeAcknowledgeRenderTool(): Promise<void> {
      const tried = new Set<string>();
      let isTaken = false;
      // One that the backend refuses stays due, and must not hold up the others.
      while (!isTaken) {
        const due = getSnapshot().messageParts.filter(isDue);
        const part = due.find(({ toolCallId }) => !tried.has(toolCallId));
        if (!part) return;
        const { toolCallId, toolName } = part;
        tried.add(toolCallId);
        isTaken = await submitToolResult({ toolCallId, toolName, result: ACKNOWLEDGED });
      }
    },
  };
}
