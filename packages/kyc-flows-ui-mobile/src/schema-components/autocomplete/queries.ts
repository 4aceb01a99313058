import {
  useDatasourceAutocomplete,
  useGetAddressDetails,
  useGetAddressPredictions,
} from '@frontend/zweb-internal-handlers';
import { useState } from 'react';
import { toOption } from '../inputs/fieldTexts';

/** Each package that searches for addresses names itself in its requests. */
export function createAddressHooks(initiator: string) {
  const options = { headers: { 'x-initiated-through': initiator } };
  return {
    useAddressPredictions(
      country: string | undefined,
      input: string | undefined,
      session_id: string,
      enabled: boolean,
    ) {
      const {
        data = [],
        isPending,
        error,
        refetch,
      } = useGetAddressPredictions({
        params: { query: { country, input, session_id }, options },
        options: { enabled: Boolean(input) && enabled === true },
      });
      return input
        ? { addressPredictions: data, isPending, error, refetch }
        : { addressPredictions: [] };
    },
    useAddressDetails(id: string | undefined, session_id: string, enabled: boolean) {
      const { data, isPending, error, refetch } = useGetAddressDetails({
        params: { query: { id, session_id }, options },
        options: { enabled: Boolean(id) && enabled === true },
      });
      return { details: data?.address_components, isPending, error, refetch };
    },
  };
}

export const { useAddressPredictions, useAddressDetails } = createAddressHooks(
  '@frontend/kyc-flows-ui-mobile',
);

/** The last list stays while the next is on its way, and after an answer without one. */
export function useDatasourceSearch(
  datasource: string,
  country: string | undefined,
  query: string,
) {
  const search = useDatasourceAutocomplete({
    params: { path: { datasource }, query: { country: country ?? 'IT', query } },
  });
  const [texts, setTexts] = useState<string[]>([]);
  if (search.data && search.data !== texts) setTexts(search.data);
  return {
    options: texts.map((text) => toOption(text)),
    isPending: search.isPending,
    error: search.error,
    refetch: search.refetch,
  };
}

export const useRestfulAutocompleteEndpoint = (...search: Parameters<typeof useDatasourceSearch>) =>
  useDatasourceSearch(...search).options;
