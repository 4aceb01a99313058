/** The variant that was last reported of each experiment. */
export const reportedExposures = new Map<string, string>();

export const clearStartedExperimentsCache = (): void => reportedExposures.clear();
