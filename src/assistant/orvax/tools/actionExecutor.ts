/*
 * Looks up a handler by tool name and runs it with the call's arguments; a name without one
 * resolves to `unavailable` instead of throwing.
 */
import type { JsonObject, OrvaxActionResult } from './types';

export interface OrvaxActionContext {
  toolCallId: string;
  threadId: string;
}

export type OrvaxActionHandler = (
  args: JsonObject,
  context: OrvaxActionContext,
) => Promise<OrvaxActionResult>;

/** Runs the tools that do something on the device. */
export class OrvaxActionExecutor {
  readonly #handlers: ReadonlyMap<string, OrvaxActionHandler>;

  constructor(handlers: Record<string, OrvaxActionHandler>) {
    // Takes the object's own entries only, so inherited names such as `toString` are no tools.
    this.#handlers = new Map(Object.entries(handlers));
  }

  listSupportedTools(): string[] {
    return [...this.#handlers.keys()];
  }

  async execute(
    toolName: string,
    args: JsonObject,
    context: OrvaxActionContext,
  ): Promise<OrvaxActionResult> {
    const handler = this.#handlers.get(toolName);
    // A handler that rejects makes `execute` reject too.
    return handler
      ? handler(args, context)
      : { outcome: 'unavailable', detail: `${toolName}_not_supported` };
  }
}
