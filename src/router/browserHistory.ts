/** A phone has no address bar, and its links are opened by `src/deeplinks`. */
export const getInitialState = () => undefined;

export const useBrowserHistory = (): void => undefined;
