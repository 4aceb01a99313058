import { seconds } from '../../../markets/futures';

/** Three more tries: at once, after one second, and after two. */
export const linearRetry = {
  retry: 3,
  retryDelay: (earlierRetries: number): number => seconds(earlierRetries),
} as const;
