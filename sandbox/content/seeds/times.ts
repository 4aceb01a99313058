const DAY_MS = 86_400_000;

/** Campaigns are always under way, whenever the development backend starts. */
export const inDays = (days: number): string => new Date(Date.now() + days * DAY_MS).toISOString();
