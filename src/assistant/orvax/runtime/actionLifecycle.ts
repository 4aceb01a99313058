import type { JsonObject, OrvaxActionResult } from '../tools/types';
import { type OrvaxRuntimeContext, shouldMaintainConnection } from './context';
import { getCurrentTurn } from './snapshot';
import type { OrvaxMessagePart, OrvaxToolCallPart } from './types';

type DueAction = OrvaxToolCallPart & { args: JsonObject };

/** Unanswered yet, also where it has been done before the app was closed. */
const isDue = (part: OrvaxMessagePart): part is DueAction =>
  part.kind === 'tool_call' &&
  part.toolClass === 'action' &&
  part.args !== undefined &&
  part.resultSource === undefined;

/** Runs the tools that do something on this device, one at a time and each once. */
export function createOrvaxActionLifecycle(context: OrvaxRuntimeContext) {
  const { actionLedger: ledger, actionExecutor, toolRegistry } = context;

  async function execute({ toolCallId, toolName, args }: DueAction): Promise<OrvaxActionResult> {
    const { threadId = '' } = context;
    if (!toolRegistry.get(toolName)?.validateArgs(args).ok) {
      return { outcome: 'failed', detail: 'invalid_arguments' };
    }
    try {
      return await actionExecutor.execute(toolName, args, { toolCallId, threadId });
    } catch {
      return { outcome: 'failed' };
    }
  }

  async function run(action: DueAction): Promise<OrvaxActionResult> {
    const { toolCallId, toolName } = action;
    ledger.markQueued(toolCallId, toolName, context.now());
    ledger.markRunning(toolCallId, toolName, context.now());
    context.updateSnapshot({ activeActionState: { toolCallId, toolName } });
    context.refreshProjection({ allowActionExecution: false });
    // Before it begins, so that it isn't done again if the app is closed meanwhile.
    context.persist();
    const result = await execute(action);
    ledger.markSettled(toolCallId, toolName, result.outcome, context.now());
    context.updateSnapshot({ activeActionState: undefined });
    return result;
  }

  return {
    async maybeExecuteActionTool(): Promise<void> {
      const tried = new Set<string>();
      let isTaken = false;
      // One whose outcome the backend refuses stays due, and must not hold up the others.
      while (!isTaken) {
        const { activeActionState, messageParts } = context.getSnapshot();
        if (activeActionState || !context.actionExecutionEnabled) return;
        if (!shouldMaintainConnection(context)) return;
        const due = getCurrentTurn(messageParts).filter(isDue);
        const action = due.find(({ toolCallId }) => !tried.has(toolCallId));
        if (!action) return;
        const { toolCallId, toolName } = action;
        tried.add(toolCallId);
        const { threadId } = context;
        const entry = ledger.get(toolCallId);
        const result =
          entry && entry.status !== 'queued' && entry.status !== 'running'
            ? { outcome: entry.status }
            : await run(action);
        // The conversation may have been cleared meanwhile.
        if (context.threadId !== threadId) return;
        isTaken = await context.submitToolResult({ toolCallId, toolName, result: { ...result } });
      }
    },
  };
}
