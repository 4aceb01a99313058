declare global {
  /** A browser test sets it before the page loads. */
  var launchArguments: Record<string, unknown> | undefined;
}

export const readLaunchArguments = (): Record<string, unknown> => globalThis.launchArguments ?? {};
