/*
 * Sends a transfer and follows it by its request id until its end is known. Both the answer to
 * sending and a later look at the list go through `toVerdict`, and the shared hook turns these
 * verdicts into the state that the screen draws.
 */
import { defineUnsettled, useFollowedMoneyAction } from '@frontend/money-action';
import { getApiErrorCode } from '@frontend/monorepo-api-legacy';
import {
  createWalletTransfer,
  listWalletTransfers,
  type WalletTransferRequest,
} from '@frontend/zweb-internal-handlers';
import { useState } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { useRefusalCheck } from '../../../trading/trade';
import { toVerdict } from './transfer';

export const unsettledWalletTransfer = defineUnsettled('unsettledWalletTransfer');

async function send(payload: WalletTransferRequest) {
  return toVerdict((await createWalletTransfer({ payload })).data.result);
}

/**
 * The entry is matched by id again, so another transfer in the list is never taken for this one.
 */
async function readStatus(request_id: string) {
  const { data } = await listWalletTransfers({ query: { request_id } });
  const transfer = data.result.find((each) => each.request_id === request_id);
  // It may still be on its way.
  return transfer ? toVerdict(transfer) : ({ status: 'missing' } as const);
}

/** A transfer whose end the customer hasn't seen is followed first, and no other sent meanwhile. */
export function useWalletTransfer() {
  const navigation = useRootNavigation();
  const { checkRefusal } = useRefusalCheck();
  // Lets the screen tell its own transfer from an earlier one and fill in what the answer lacks.
  const [sent, setSent] = useState<WalletTransferRequest>();
  const action = useFollowedMoneyAction({
    referenceOf: ({ request_id }: WalletTransferRequest) => request_id,
    submit: send,
    readStatus,
    unsettled: unsettledWalletTransfer,
    // A refusal for want of verification goes to `checkRefusal`, which is handed the error sheet
    // as a callback.
    onOutcome(outcome) {
      if (outcome.status !== 'failed') return;
      const tell = () => navigation.navigate('WalletTransferErrorSheet');
      if (getApiErrorCode(outcome.error) === 'Verification required') checkRefusal(tell);
      else tell();
    },
  });

  function submit(request: WalletTransferRequest) {
    setSent(request);
    return action.submit(request);
  }
  return { ...action, submit, sent };
}
