import { useHasPassed } from './useHasPassed';

const OLD_AFTER_MS = 60_000;

/**
 * Whether to say of what is shown that it can't be refreshed. A single refused reading is no news: it is
 * repeated by itself, and what is there is hardly older than before.
 */
export const useIsOutdated = ({
  isFailing,
  updatedAt,
}: {
  isFailing: boolean;
  updatedAt: number;
}) => useHasPassed(isFailing && updatedAt ? updatedAt + OLD_AFTER_MS : undefined, Date.now);
