import {
  accountPreferencesLoadedSelector,
  acknowledgementsSelector,
  changeAccountRecord,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';
import { useSelector, useStore } from 'react-redux';

type Acknowledgements = ReturnType<typeof acknowledgementsSelector>;

/** A notice that the account remembers, on every device. It may be asked once that has loaded. */
export function useAcknowledgement(topic: string) {
  const store = useStore<StateWithUserAccount>();
  const isLoaded = useSelector(accountPreferencesLoadedSelector);
  const acknowledgements = useSelector(acknowledgementsSelector);
  return {
    isLoaded,
    /** The day, in UTC, such as "2026-03-01". */
    acknowledgedOn: acknowledgements?.[topic]?.dt,
    acknowledge(): void {
      const dt = new Date().toISOString().slice(0, 10);
      changeAccountRecord<Acknowledgements>(store, 'global.terms_acknowledgement', (others) => ({
        ...others,
        [topic]: { dt },
      }));
    },
  };
}
