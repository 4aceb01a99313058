export const DURATION = {
  FIVE_MINUTES: { MS: 300_000 },
  HOUR: { MS: 3_600_000 },
  WEEK: { MS: 604_800_000 },
} as const;
