/** Takes the codes of the chosen assets. */
export type OrvaxAssetSelectionHandler = (assets: readonly string[]) => void;

// Functions don't belong into a route's parameters, so the screen gets an id and fetches its own.
const handlers = new Map<string, OrvaxAssetSelectionHandler>();
let count = 0;

export function registerOrvaxAssetSelectionHandler(handler: OrvaxAssetSelectionHandler): string {
  count += 1;
  const requestId = `orvax-asset-selection-${count}`;
  handlers.set(requestId, handler);
  return requestId;
}

/** Gives the handler once. */
export function consumeOrvaxAssetSelectionHandler(
  requestId: string,
): OrvaxAssetSelectionHandler | undefined {
  const handler = handlers.get(requestId);
  handlers.delete(requestId);
  return handler;
}

/** For a screen that is closed without a choice, or a card that is gone before. */
export function clearOrvaxAssetSelectionHandler(requestId: string): void {
  handlers.delete(requestId);
}
