/*
 * Remembers in local storage, without expiry, which banks the user has chosen, so that the bank
 * list can put them first.
 */
import { useFundingSDKLocalStorage } from '../../context';
import { TTL_NEVER_EXPIRE } from '../../context/FundingSDKLocalStorage';

/**
 * With five ids stored, a sixth pushes out the oldest: 1 to 5 plus 6 leaves 2 to 6.
 */
const MAX_REMEMBERED = 5;

/** A bank that is known already keeps its place. */
const withInstitution = (ids: readonly string[], id: string) =>
  [...new Set([...ids, id])].slice(-MAX_REMEMBERED);

export function useLastUsedPlaidEUInstitutionsIDs() {
  const [stored, store] = useFundingSDKLocalStorage('lastUsedPlaidEUInstitutions');
  const ids = stored ?? [];
  return {
    lastUsedPlaidEUInstitutionID: ids.at(-1),
    isInstitutionLastUsed: (id: string) => ids.includes(id),
    markInstitutionAsLastUsed: (id: string) => store(withInstitution(ids, id), TTL_NEVER_EXPIRE),
  };
}
