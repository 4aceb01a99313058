export { followLink as followInPageWindow } from './followLink';

export type PageWindowKind = 'popup' | 'tab';

/** A phone opens a page outside the app at any time. */
export const openPageWindow = (_kind?: PageWindowKind): void => {};
export const closePageWindow = (): void => {};

/** Runs what asks for the address of a page outside the app, and leads there. */
export const withPageWindow = <Result>(
  work: () => Promise<Result>,
  _kind?: PageWindowKind,
): Promise<Result> => work();
