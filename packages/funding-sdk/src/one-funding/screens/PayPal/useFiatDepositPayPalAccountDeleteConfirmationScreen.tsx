/*
 * Asks the user to confirm the removal of one PayPal account and then carries it out. The account
 * comes from the route parameters, and the shared removal screen runs the steps given here. A
 * successful removal takes the account out of the shown list, notifies the user and sends SUCCESS,
 * in that order. A failure skips all three and goes back to the shared screen as an error.
 */
import { removeOnce } from '@frontend/zweb-internal-handlers';
import type { OneFundingScreenProps } from '../../../core/kit';
import { directFundingDeleteAccount } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useOneFundingDepHooks, useOneFundingRouteParams } from '../../context';
import { useInvalidateFundingSDK } from '../../data';
import { readLinkedAccounts } from '../../data/fundingData/findOutcome';
import {
  useShowLinkedAccounts,
  withoutPayPalAccount,
} from '../../data/fundingData/showLinkedAccounts';
import { useOneFundingSend, useRemovalScreen } from '../shared';
import { usePayPalAccounts } from './payPalAccounts';
import { useTranslation } from './texts';

export function useFiatDepositPayPalAccountDeleteConfirmationScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const send = useOneFundingSend();
  const notify = useOneFundingDepHooks().useNotification();
  const invalidate = useInvalidateFundingSDK();
  const { sdkMethod, reference } = usePayPalAccounts();
  const show = useShowLinkedAccounts(sdkMethod);
  const { account_id, name = '' } = useOneFundingRouteParams().payPalAccount ?? {};
  return useRemovalScreen({
    title: t('OneFunding.PayPal.Remove.Title'),
    subtitle: t('OneFunding.PayPal.Remove.Text', { name }),
    buttonText: t('OneFunding.PayPal.Remove.Button'),
    describeFailure: () => t('OneFunding.PayPal.Remove.Failed'),
    async remove() {
      // The second callback reads the linked accounts afresh and answers whether this id is gone
      // from them. An empty list counts as removed, because every is true when there is nothing to
      // test.
      await removeOnce(
        () =>
          directFundingDeleteAccount({
            payload: { ...reference, payload: { account_id } },
            options: requestOptions,
          }),
        async () =>
          (await readLinkedAccounts(sdkMethod)).payPal.every(
            (account) => account.account_id !== account_id,
          ),
      ).catch((error: unknown) => {
        // After an error the list on screen may no longer match the server, so it is marked for
        // reloading. The error is thrown again to keep the success steps below from running.
        void invalidate('METHODS');
        throw error;
      });
      await show(withoutPayPalAccount(account_id));
      notify({ tone: 'positive', text: t('OneFunding.PayPal.Remove.Done') });
      send({ type: 'SUCCESS' });
    },
  });
}
