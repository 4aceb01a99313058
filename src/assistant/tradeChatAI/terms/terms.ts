/*
 * Reads whether the customer has agreed to the TradeChat terms and records a new agreement. The
 * query keeps the whole answer under the shared terms key and narrows it only in select, while the
 * mutation works on the full list of entries. Both sides, and the check after sending, go through
 * selectTradeChatTerms, so they agree on what counts as accepted.
 */
import {
  selectResult,
  sendOnce,
  showChange,
  type TermsEntry,
  TRADE_CHAT_PRODUCT_IDENTIFIER,
  updateTermsOfService,
} from '@frontend/zweb-internal-handlers';
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { getTermsOfService, getTermsOfServiceCacheKeys } from '../../../base/operations';

export { TRADE_CHAT_PRODUCT_IDENTIFIER };

const HOUR_MS = 3_600_000;

export interface TradeChatTerms {
  tradeChatTos: TermsEntry | undefined;
  /** Missing counts as not agreed. */
  acceptedTerms: boolean | undefined;
}

export function selectTradeChatTerms(entries: readonly TermsEntry[]): TradeChatTerms {
  const tradeChatTos = entries.find(({ product }) => product === TRADE_CHAT_PRODUCT_IDENTIFIER);
  return { tradeChatTos, acceptedTerms: tradeChatTos?.agreed };
}

export const useGetTradeChatTerms = () =>
  useQuery({
    queryKey: getTermsOfServiceCacheKeys(),
    queryFn: () => getTermsOfService(),
    select: (response) => selectTradeChatTerms(selectResult(response)),
    staleTime: HOUR_MS,
    gcTime: 24 * HOUR_MS,
  });

export function useUpdateTradeChatTerms() {
  const queryClient = useQueryClient();
  const { mutateAsync, isPending } = useMutation({
    // The second function reads the terms anew and tells whether the agreement is already
    // recorded.
    mutationFn: ({ version }: Pick<TermsEntry, 'version'>) =>
      sendOnce(
        () =>
          updateTermsOfService({
            payload: { product: TRADE_CHAT_PRODUCT_IDENTIFIER, agreed: true, version },
          }),
        async () => selectTradeChatTerms(selectResult(await getTermsOfService())).acceptedTerms,
      ),
    // An agreed entry leaves the list untouched. Otherwise the new one goes in front, because find
    // takes the first match and would still meet an older entry with agreed false.
    onSuccess: (_result, { version }) =>
      showChange(queryClient, getTermsOfService, (entries) =>
        selectTradeChatTerms(entries).acceptedTerms
          ? entries
          : [{ product: TRADE_CHAT_PRODUCT_IDENTIFIER, agreed: true, version }, ...entries],
      ),
  });
  return { updateTradeChatTerms: mutateAsync, isLoading: isPending };
}
