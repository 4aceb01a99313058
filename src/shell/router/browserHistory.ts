/** A phone has no address bar, and its links are opened by `src/base/deeplinks`. */
export const getInitialState = () => undefined;

export const useBrowserHistory = (): void => undefined;
