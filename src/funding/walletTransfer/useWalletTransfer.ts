import { defineUnsettled, useMoneyAction } from '@frontend/money-action';
import {
  createWalletTransfer,
  listWalletTransfers,
  type WalletTransferRequest,
} from '@frontend/zweb-internal-handlers';
import { useEffect, useState } from 'react';
import { useRootNavigation } from '../../navigation';
import { toVerdict } from './transfer';

export const unsettledWalletTransfer = defineUnsettled('unsettledWalletTransfer');

async function send(payload: WalletTransferRequest) {
  return toVerdict((await createWalletTransfer({ payload })).data.result);
}

async function readStatus(request_id: string) {
  const { data } = await listWalletTransfers({ query: { request_id } });
  return toVerdict(data.result.find((each) => each.request_id === request_id));
}

/** A transfer whose end the customer hasn't seen is followed first, and no other sent meanwhile. */
export function useWalletTransfer() {
  const navigation = useRootNavigation();
  const [earlierId] = useState(unsettledWalletTransfer.get);
  const action = useMoneyAction({
    referenceOf: ({ request_id }: WalletTransferRequest) => request_id,
    submit: send,
    readStatus,
    unsettled: unsettledWalletTransfer,
    onOutcome({ status }) {
      if (status === 'failed') navigation.navigate('WalletTransferErrorSheet');
    },
  });
  const { resume, reset } = action;
  useEffect(() => {
    void resume();
    // Leaving forgets an unknown outcome that was shown. One that is still being read is kept.
    return reset;
  }, [resume, reset]);
  return { ...action, earlierId };
}
