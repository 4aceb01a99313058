/*
 * Moves a currency between two accounts of the same customer and lists such moves. Each transfer
 * becomes a spending entry in one wallet, a receiving entry in the other, and a record that ties
 * them to the caller's request id. That record makes a repeated request return the first result
 * instead of moving money again.
 */
import {
  createWalletTransfer,
  listWalletTransfers,
  type WalletTransfer,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { invalid, Refusal } from '../../core/refusal';
import { worldState } from '../../core/world';
import { accountIdsOf } from '../../seeds/customers';
import { requireAsset } from '../market/prices';
import { addEntry, walletOf } from '../portfolio/ledger';
import { spend } from '../portfolio/wayOut';
import { isVerified } from '../verification/standing';
import { requireAmount } from './fees';
import type { Caller } from './situations';

const transfersState = worldState((): Required<WalletTransfer>[] => []);

/**
 * All customers of a world share one list, so it is filtered by the sending account.
 */
const transfersOf = ({ world, customer }: Caller) =>
  transfersState(world).filter((each) => accountIdsOf(customer).includes(each.from_account_id));

export const walletTransferAnswers = [
  answer(createWalletTransfer, (call) => {
    const { world, customer, body } = call;
    const { request_id, from_account_id, to_account_id } = body;
    if (!request_id) throw invalid('request_id');
    // Looked up before the other checks, so a repeat gets its first answer even if its other
    // fields differ or the customer's standing has changed.
    const earlier = transfersOf(call).find((each) => each.request_id === request_id);
    if (earlier) return earlier;

    if (!isVerified(call)) throw new Refusal('Verification required', { status: 403 });
    // Both ends must belong to the customer; money can't go to somebody else this way.
    if (![from_account_id, to_account_id].every((id) => accountIdsOf(customer).includes(id)))
      throw new Refusal('Permission denied', { status: 403 });
    if (from_account_id === to_account_id) throw invalid('to_account_id');
    const asset = requireAsset(body.asset);
    if (asset.assetClass !== 'currency') throw invalid('asset');
    const amount = requireAmount(body.amount);
    // Trailing zeros don't count as places: with two decimals, 1.50 passes and 1.005 is refused.
    if (amount.isZero() || amount.decimalPlaces() > asset.decimals) throw invalid('amount');

    const from = walletOf(customer, from_account_id);
    // Compared as objects: the sending wallet is the customer itself when money leaves the main
    // account. This decides the two names, and whether the sent or the received entry gives the
    // reference.
    const isLeaving = from === customer;
    const [sender, recipient] = isLeaving ? ['Vorlan', 'Bixo'] : ['Bixo', 'Vorlan'];
    const done = { type: 'transfer_peer_to_peer', status: 'successful' } as const;
    // Spending comes first, so if it throws, nothing has been received or recorded.
    const [sent] = spend(
      { world, customer: from },
      { ...done, spend: { asset, amount }, core: { side: 'sent', metadata: { recipient } } },
    );
    const received = addEntry(world, walletOf(customer, to_account_id), {
      ...done,
      receive: { asset, amount },
      core: { side: 'received', metadata: { sender } },
    });
    const transfer: Required<WalletTransfer> = {
      request_id,
      from_account_id,
      to_account_id,
      asset: asset.asset,
      amount: amount.toFixed(),
      status: 'complete',
      ref_id: (isLeaving ? sent : received).id,
    };
    // Recorded only once both entries exist, so a refused request can be sent again under the same
    // id.
    transfersState(world).push(transfer);
    return transfer;
  }),
  answer(listWalletTransfers, (call) =>
    transfersOf(call).filter(
      ({ request_id }) => !call.query.request_id || request_id === call.query.request_id,
    ),
  ),
];
