/** Without a delay, until the timers' next turn. */
export const waitTimeout = (ms?: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));
