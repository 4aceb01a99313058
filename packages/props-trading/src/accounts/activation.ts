import { activateAscendoAccount } from '@frontend/zweb-internal-handlers';
import { useMutation } from '@tanstack/react-query';
import { invalidatePropsBalances$ } from './propsBalances';

export const useActivateAccount = () =>
  useMutation({
    mutationKey: ['props', 'activate'],
    mutationFn: async (accountId: string) =>
      (await activateAscendoAccount({ path: { accountId } })).data.result,
    onSettled: () => invalidatePropsBalances$.next(),
  });
