/** "Instant", "~instant" and "<Instant-1 hour" are. */
export const isInstantProcessingTime = (processingTime = ''): boolean =>
  /^[~<]*instant(-|$)/i.test(processingTime);
