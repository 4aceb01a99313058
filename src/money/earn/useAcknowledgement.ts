import {
  accountPreferencesLoadedSelector,
  acknowledgementsSelector,
  updateAccountPreferences,
} from '@frontend/monorepo-user-account-legacy';
import { useDispatch, useSelector } from 'react-redux';

/**
 * A notice that the account remembers, on every device. All topics are one record: until it has
 * been loaded nothing may be asked or saved, or the other topics would be lost.
 */
export function useAcknowledgement(topic: string) {
  const dispatch = useDispatch();
  const isLoaded = useSelector(accountPreferencesLoadedSelector);
  const acknowledgements = useSelector(acknowledgementsSelector);
  return {
    isLoaded,
    /** The day, in UTC, such as "2026-03-01". */
    acknowledgedOn: acknowledgements?.[topic]?.dt,
    acknowledge(): void {
      if (!isLoaded) return;
      const dt = new Date().toISOString().slice(0, 10);
      dispatch(
        updateAccountPreferences({
          'global.terms_acknowledgement': { ...acknowledgements, [topic]: { dt } },
        }),
      );
    },
  };
}
