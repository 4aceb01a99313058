/*
 * Gives customers an address for their vaults and lets them take its key out, sealed to a public
 * key that they send. The present address is worked out from vault moves and past exports; only
 * the exports are stored. Preparing returns a request that is handed in again with the export, and
 * both calls run checkExport first. The first export retires the address, and the next vault move
 * brings a new one.
 */
import {
  exportHybridWallet,
  type HybridWallet,
  prepareHybridWalletExport,
} from '@frontend/zweb-internal-handlers';
import { Aes256Gcm, CipherSuite, DhkemP256HkdfSha256, HkdfSha256 } from '@hpke/core';
import { base64 } from '@scure/base';
import { answer } from '../../core/answer';
import { asRecord } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { worldState } from '../../core/world';
import { hashOf } from '../../seeds/seedEvents';
import { factorsIn } from '../security/secondFactors';
import { guardSettings } from '../security/stepUp';
import { heldIn, movesOf, type Saver } from './book';
import { strategiesFor } from './strategies';

/** For how long a key can be shown again. */
const DISPLAY_MS = 24 * 3_600_000;

interface Ejected {
  address: string;
  at: number;
}

/** The wallets whose keys the customers have taken, by account. */
const ejectedState = worldState(() => new Map<string, Ejected[]>());

const ejectedOf = ({ world, customer }: Saver) => ejectedState(world).get(customer.accountId) ?? [];

const vaultMovesOf = (saver: Saver) =>
  strategiesFor(saver.customer)
    .filter(({ lock_type }) => lock_type.type === 'hybrid')
    .map((vault) => movesOf(saver, vault));

function currentAddressOf(saver: Saver): string | undefined {
  const ejected = ejectedOf(saver);
  const since = ejected.at(-1)?.at ?? 0;
  // Only a vault move later than the last export calls for a wallet. Without exports, since is 0
  // and the first move does.
  const isNeeded = vaultMovesOf(saver).some((moves) => moves.some(({ time }) => time > since));
  if (!isNeeded) return undefined;
  // The count of exports goes into the hash: nothing for the first address, then 1, 2 and so on.
  // The address thus stays the same between exports and changes with each.
  const number = ejected.length > 0 ? ` ${ejected.length}` : '';
  return `0x${hashOf(`vaults of ${saver.customer.accountId}${number}`).slice(0, 40)}`;
}

/** The customer gets one with their first vault, and another once they have taken its key. */
export function hybridWalletsOf(saver: Saver): HybridWallet[] {
  const address = currentAddressOf(saver);
  return [
    ...ejectedOf(saver).map(({ address: ejected, at }) => ({
      network: 'ethereum',
      wallet: {
        address: ejected,
        state: 'ejected',
        ejection_display_expires_at: new Date(at + DISPLAY_MS).toISOString(),
      },
    })),
    ...(address ? [{ network: 'ethereum', wallet: { address, state: 'ready' } }] : []),
  ];
}

function checkExport(saver: Saver, address: string | undefined): void {
  const known = hybridWalletsOf(saver).find(({ wallet }) => wallet.address === address)?.wallet;
  if (!known) throw new Refusal('Unknown wallet', { status: 404 });
  // Only an exported wallet has this time. At exactly 24 hours the key is no longer shown.
  const until = known.ejection_display_expires_at;
  if (until && Date.parse(until) <= saver.world.now()) throw new Refusal('Export expired');
  // The vaults must be empty before the first export. An exported wallet skips this, since what
  // they hold by then may belong to its successor.
  if (known.state === 'ready' && vaultMovesOf(saver).some((moves) => heldIn(moves).gt(0))) {
    throw new Refusal('Vault not empty');
  }
}

async function seal(recipientPublicKey: string, text: string) {
  const suite = new CipherSuite({
    kem: new DhkemP256HkdfSha256(),
    kdf: new HkdfSha256(),
    aead: new Aes256Gcm(),
  });
  const key = await suite.kem.deserializePublicKey(base64.decode(recipientPublicKey));
  // The context makes a fresh key pair; enc is its public half, without which the recipient can't
  // open the ciphertext.
  const sender = await suite.createSenderContext({ recipientPublicKey: key });
  const sealed = await sender.seal(new TextEncoder().encode(text));
  return {
    enc: base64.encode(new Uint8Array(sender.enc)),
    ciphertext: base64.encode(new Uint8Array(sealed)),
  };
}

export const hybridWalletAnswers = [
  answer(prepareHybridWalletExport, (call) => {
    const { address } = call.path;
    checkExport(call, address);
    const { recipient_public_key } = asRecord(call.body);
    const body = { encryption_type: 'HPKE', recipient_public_key };
    const url = `https://wallets.example/v1/wallets/${address}/export`;
    return {
      wallet_request: JSON.stringify({ version: 1, method: 'POST', url, body, headers: {} }),
    };
  }),
  answer(exportHybridWallet, async (call) => {
    const { address = '' } = call.path;
    checkExport(call, address);
    const { wallet_request, signature } = asRecord(call.body);
    const hasSecondFactor = factorsIn(call.customer, 'main').length > 0;
    const spendStepUp = hasSecondFactor ? guardSettings(call) : undefined;
    if (!signature) throw new Refusal('Invalid signature', { status: 403 });
    const { body } = asRecord(JSON.parse(String(wallet_request)));
    const ejected = ejectedOf(call);
    // When the key is shown again the address isn't added twice, so the 24 hours run from the
    // first export.
    if (!ejected.some((each) => each.address === address)) {
      ejectedState(call.world).set(call.customer.accountId, [
        ...ejected,
        { address, at: call.world.now() },
      ]);
    }
    // Called only here, so that a request refused above doesn't use up the step-up.
    spendStepUp?.();
    return seal(String(asRecord(body).recipient_public_key), `0x${hashOf(`key of ${address}`)}`);
  }),
];
