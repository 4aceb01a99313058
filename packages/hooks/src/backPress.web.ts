const handlers: (() => boolean)[] = [];

/** Hears the browser's back. The latest is asked first, and no other once one answers true. */
export function onBackPress(handler: () => boolean): () => void {
  handlers.push(handler);
  return () => void handlers.splice(handlers.indexOf(handler), 1);
}

/** Whether something took it, and the screens are to stay as they are. */
export const pressBack = (): boolean => [...handlers].reverse().some((handler) => handler());
