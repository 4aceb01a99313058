import {
  deleteCreditCard,
  type InstantPayAccount,
  type InstantPayMethod,
  instantMethods,
  instantMethodsCacheKeys,
  operationKeyPrefix,
  removeOnce,
  selectResult,
  showChange,
} from '@frontend/zweb-internal-handlers';
import type { ZwebResponse } from '@frontend/zweb-request';
import type { QueryClient } from '@tanstack/react-query';
import { requestOptions as options } from '../requestOptions';

const CARD = 'creditCard';
/** Before each look for a card that the backend may list only a moment later. */
const PAUSES_MS = [0, 500, 1000];

const idsOf = (methods: readonly InstantPayMethod[]): string[] =>
  methods
    .flatMap(({ accounts, assets = [] }) => [accounts, ...assets.map((each) => each.accounts)])
    .flatMap((accounts = []) => accounts.map(({ account_id }) => account_id));

/** Some cards have their id only once their issuer has checked them, and no answer tells it. */
async function findNewCard(queryClient: QueryClient): Promise<string | undefined> {
  const queryKey = operationKeyPrefix(instantMethodsCacheKeys());
  const before = queryClient
    .getQueriesData<ZwebResponse<{ result: InstantPayMethod[] }>>({ queryKey })
    .flatMap(([, answer]) => answer ?? []);
  // An older card would pass for the new one, and pay.
  if (before.length === 0) return undefined;
  const known = before.flatMap((answer) => idsOf(selectResult(answer)));
  for (const ms of PAUSES_MS) {
    await new Promise((resolve) => setTimeout(resolve, ms));
    const ids = await instantMethods({ options })
      .then(selectResult, () => [])
      .then(idsOf);
    const found = ids.find((id) => !known.includes(id));
    if (found) return found;
  }
  return undefined;
}

/** Lists what was just added to a way to pay, at once. */
export const showNewAccount = (
  queryClient: QueryClient,
  { account, asset }: { account: InstantPayAccount; asset: string },
): Promise<void> =>
  showChange(queryClient, instantMethods, (methods) =>
    methods.map((method) => {
      const { accounts, assets = [] } = method;
      if (method.method !== account.type || idsOf([method]).includes(account.account_id)) {
        return method;
      }
      if (accounts) return { ...method, accounts: [...accounts, account] };
      const others = assets.filter((each) => each.asset !== asset);
      const own = assets.find((each) => !others.includes(each));
      const changed = { asset, ...own, accounts: [...(own?.accounts ?? []), account] };
      return { ...method, assets: [...others, changed] };
    }),
  );

/** Lists a card that was just added, at once, and gives its id. */
export async function showNewCard(
  queryClient: QueryClient,
  { id, asset }: { id: string | undefined; asset: string },
): Promise<string | undefined> {
  const cardId = id ?? (await findNewCard(queryClient));
  if (!cardId) return undefined;
  // Its brand and digits come with the list.
  await showNewAccount(queryClient, { account: { account_id: cardId, type: CARD }, asset });
  return cardId;
}

export async function removeCard(queryClient: QueryClient, cardId: string): Promise<void> {
  const isIn = (methods: readonly InstantPayMethod[]) => idsOf(methods).includes(cardId);
  await removeOnce(
    () => deleteCreditCard({ path: { cardId }, options }),
    async () => !isIn(selectResult(await instantMethods({ options }))),
  );
  const leaveOut = (accounts: InstantPayAccount[] | undefined) =>
    accounts?.filter(({ account_id }) => account_id !== cardId);
  // Not awaited: the card's row tells that it is removed, and would be gone by then.
  void showChange(queryClient, instantMethods, (methods) =>
    methods.map((method) =>
      isIn([method])
        ? {
            ...method,
            accounts: leaveOut(method.accounts),
            assets: method.assets?.map((each) => ({ ...each, accounts: leaveOut(each.accounts) })),
          }
        : method,
    ),
  );
}
