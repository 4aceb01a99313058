/*
 * Deletes a card through removeOnce, which gets both the request and a way to find out whether the
 * card is gone.
 */
import { deleteCreditCard, instantMethods, selectResult } from '@frontend/zweb-internal-handlers';
import { removeOnce } from '../removeOnce';
import { requestOptions as options } from '../requestOptions';

async function isRemoved(cardId: string): Promise<boolean> {
  const methods = selectResult(await instantMethods({ options }));
  // Accounts sit on a method itself or on its assets, so both places are searched.
  const lists = methods.flatMap(({ accounts, assets = [] }) => [
    accounts,
    ...assets.map((asset) => asset.accounts),
  ]);
  return !lists.flat().some((account) => account?.account_id === cardId);
}

export const removeCard = (cardId: string) =>
  removeOnce(
    () => deleteCreditCard({ path: { cardId }, options }),
    () => isRemoved(cardId),
  );
