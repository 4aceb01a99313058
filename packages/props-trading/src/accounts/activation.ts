import { activateAscendoAccount, retryLostAnswer } from '@frontend/zweb-internal-handlers';
import { useMutation } from '@tanstack/react-query';
import { invalidatePropsBalances$ } from './propsBalances';

/** Asked for again, the backend gives the account that there is: a lost answer does no harm. */
export const useActivateAccount = () =>
  useMutation({
    mutationKey: ['props', 'activate'],
    mutationFn: async (accountId: string) =>
      (await activateAscendoAccount({ path: { accountId } })).data.result,
    networkMode: 'always',
    retry: retryLostAnswer,
    onSettled: () => invalidatePropsBalances$.next(),
  });
