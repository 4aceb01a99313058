/*
 * Carries runtime events from whoever emits them to middleware and subscribers, and logs failures
 * in one shape. An event passes through the middleware in constructor order, then reaches the
 * listeners in the order they subscribed. A middleware that throws is reported as a warning and
 * the event travels on.
 */
import { getLogger } from '@frontend/logger';
import { toError } from './mutationQueue';

export interface OrvaxRuntimeEvent {
  kind:
    | 'bootstrap_started'
    | 'bootstrap_completed'
    | 'error_dismissed'
    | 'session_cleared'
    | 'capabilities_refreshed'
    | 'first_token_received';
  at: number;
  [field: string]: unknown;
}

export interface OrvaxMiddleware {
  handleEvent: (event: OrvaxRuntimeEvent) => void;
}

const logger = getLogger('orvax-runtime');

export function emitDiagnostic(
  code: string,
  message: string,
  details: Record<string, unknown>,
): void {
  // Details are spread last, so a key named code in them would replace the code argument.
  logger.warn(message, { extra: { code, ...details } });
}

export const describeFailure = (failure: unknown, otherwise: string) => {
  const { name, message } = toError(failure, otherwise);
  return { name, message };
};

/** Tells what happens in the runtime: to its middleware in order, then to who listens. */
export class RuntimeEvents {
  readonly #middleware: readonly OrvaxMiddleware[];
  readonly #listeners = new Set<(event: OrvaxRuntimeEvent) => void>();

  constructor(middleware: readonly OrvaxMiddleware[] = []) {
    this.#middleware = middleware;
  }

  subscribe(listener: (event: OrvaxRuntimeEvent) => void): () => void {
    this.#listeners.add(listener);
    // The set keeps a function once however often it subscribes, so a single unsubscribe ends it.
    return () => void this.#listeners.delete(listener);
  }

  emit(event: OrvaxRuntimeEvent): void {
    for (const middleware of this.#middleware) {
      try {
        middleware.handleEvent(event);
      } catch (failure) {
        emitDiagnostic(
          'middleware_error',
          'Orvax runtime middleware failed while handling an event.',
          { eventKind: event.kind, ...describeFailure(failure, 'Orvax middleware failed.') },
        );
      }
    }
    // Looping over a copy fixes the audience for this event: a listener added during the loop
    // waits for the next one.
    for (const listener of [...this.#listeners]) listener(event);
  }

  clear(): void {
    this.#listeners.clear();
  }
}
