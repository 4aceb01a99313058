import { useGetLeaderboardContext } from '../operations';
import { requestOptions } from '../operations/requestOptions';

interface Leaderboard {
  planName: string;
  enabled: boolean;
  headers?: Readonly<Record<string, string>>;
}

export const useLeaderboardContext = ({ planName, enabled, headers }: Leaderboard) =>
  useGetLeaderboardContext({
    params: {
      path: { planName },
      options: { headers: { ...requestOptions.headers, ...headers } },
    },
    options: { enabled },
  });
