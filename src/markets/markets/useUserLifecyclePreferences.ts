import { type LifecyclePreferences, useLifecyclePreferences } from '@frontend/user-preferences';

type Entry = { value?: LifecyclePreferences } | undefined;

interface Options<Selected> {
  enabled?: boolean;
  refetchInterval?: number | false;
  select?: (entry: Entry) => Selected;
}

/** The entry whose `value` tells where the customer stands; a missing fact counts as false. */
export const useUserLifecyclePreferences = <Selected = Entry>({
  select,
  ...options
}: Options<Selected> = {}) =>
  useLifecyclePreferences<Selected>({
    options: {
      ...options,
      select({ data }) {
        const entry = data?.result?.user_lifecycle as Entry;
        // Without a `select`, `Selected` is the entry.
        return select ? select(entry) : (entry as Selected);
      },
    },
  });
