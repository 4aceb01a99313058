import {
  selectResult,
  sendOnce,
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

type Answer = Awaited<ReturnType<typeof getTermsOfService>>;

/** As the answer will be from now on, so that the chat opens even if it can't be read anew. */
const withAgreement = (answer: Answer, version: TermsEntry['version']): Answer => ({
  ...answer,
  data: {
    ...answer.data,
    result: [
      { product: TRADE_CHAT_PRODUCT_IDENTIFIER, agreed: true, version },
      ...selectResult(answer),
    ],
  },
});

export function useUpdateTradeChatTerms() {
  const queryClient = useQueryClient();
  const { mutateAsync, isPending } = useMutation({
    mutationFn: ({ version }: Pick<TermsEntry, 'version'>) =>
      sendOnce(
        () =>
          updateTermsOfService({
            payload: { product: TRADE_CHAT_PRODUCT_IDENTIFIER, agreed: true, version },
          }),
        async () => selectTradeChatTerms(selectResult(await getTermsOfService())).acceptedTerms,
      ),
    onSuccess(_result, { version }) {
      const queryKey = getTermsOfServiceCacheKeys();
      queryClient.setQueryData<Answer>(
        queryKey,
        (answer) => answer && withAgreement(answer, version),
      );
      return queryClient.invalidateQueries({ queryKey });
    },
  });
  return { updateTradeChatTerms: mutateAsync, isLoading: isPending };
}
