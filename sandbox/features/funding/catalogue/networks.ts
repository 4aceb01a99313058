/*
 * Describes the blockchain networks: their confirmations, explorers, address patterns and a way to
 * make sample addresses. The format helpers pair a pattern with its toAddress, and network joins
 * that pair to the rest. addressOn hashes a seed to 32 bytes and hands them to toAddress, so the
 * same seed gives the same address; Lightning has no toAddress and gives undefined.
 */
import { createHash } from 'node:crypto';
import { keccak_256 } from '@noble/hashes/sha3.js';
import { base32, base58, base58xrp, bech32, hex } from '@scure/base';

export interface Network {
  id: string;
  name: string;
  confirmationTime: string;
  confirmations: number;
  caip2Id?: string;
  /** Shows a transaction below `/tx/`. */
  explorer?: string;
  /** What an address of the network looks like. */
  pattern: RegExp;
  /** Makes an address of 32 bytes of chance. Lightning has requests in place of addresses. */
  toAddress?: (bytes: Uint8Array) => string;
  /** Where accounts share an address, the field that tells them apart. */
  memoField?: 'tag' | 'memo';
}

type Format = Pick<Network, 'pattern' | 'toAddress' | 'memoField'>;

/**
 * Base58 leaves out 0, I, O and l, which are easily confused; the Bech32 set below leaves out 1,
 * b, i and o.
 */
const BASE58 = '[1-9A-HJ-NP-Za-km-z]';
const BECH32 = '[02-9ac-hj-np-z]';

/**
 * The group makes the anchors hold for every alternative. Without it, ^a|b$ would accept any text
 * that merely begins with a.
 */
const matching = (source: string) => new RegExp(`^(${source})$`);

export const sha256 = (data: string | Uint8Array) => createHash('sha256').update(data).digest();

/**
 * Version byte, 20 bytes of content, then the first 4 bytes of a double SHA-256 over both: 25
 * bytes in all.
 */
const withChecksum = (version: number, bytes: Uint8Array) => {
  const body = Uint8Array.of(version, ...bytes.slice(0, 20));
  return Uint8Array.of(...body, ...sha256(sha256(body)).subarray(0, 4));
};

/**
 * Regroups 20 bytes, or 160 bits, into 32 words of 5 bits, as Bech32 encodes them.
 */
const wordsOf = (bytes: Uint8Array) => bech32.toWords(bytes.slice(0, 20));

const segwit = (prefix: string, legacyLetters: string): Format => ({
  pattern: matching(`${prefix}1${BECH32}{25,62}|[${legacyLetters}]${BASE58}{25,34}`),
  // The leading 0 is the witness version, a word of its own. The pattern also takes the older
  // Base58 addresses, but none are made here.
  toAddress: (bytes) => bech32.encode(prefix, [0, ...wordsOf(bytes)]),
});

/**
 * Letter and version belong together, as the version byte decides the first character: 0x41 gives
 * T, 0 gives 1.
 */
const base58Check = (letter: string, version: number): Format => ({
  pattern: matching(`${letter}${BASE58}{25,34}`),
  toAddress: (bytes) => base58.encode(withChecksum(version, bytes)),
});

const cosmos = (prefix: string): Format => ({
  pattern: matching(`${prefix}1${BECH32}{38}`),
  // 32 words and the 6 characters of the checksum make the 38 that the pattern asks for.
  toAddress: (bytes) => bech32.encode(prefix, wordsOf(bytes)),
  memoField: 'memo',
});

const EVM: Format = {
  pattern: matching('0x[0-9a-fA-F]{40}'),
  toAddress(bytes) {
    const digits = hex.encode(bytes.slice(0, 20));
    // Hashes the text of the 40 digits, not the 20 bytes, as the EIP-55 checksum requires.
    const hash = hex.encode(keccak_256(Buffer.from(digits)));
    // A letter becomes a capital where the hash has 8 or more at the same place: b over c turns
    // into B, b over 3 stays. Digits have no case and stay as they are.
    const cased = [...digits].map((digit, at) =>
      hash.charAt(at) >= '8' ? digit.toUpperCase() : digit,
    );
    return `0x${cased.join('')}`;
  },
};

/**
 * 32 bytes alone give 52 characters before the padding, too few for the 55 or 58 needed. With
 * their hash appended there are 103, so the cut never reaches the padding.
 */
const base32Of = (bytes: Uint8Array, length: number) =>
  base32.encode(Uint8Array.of(...bytes, ...sha256(bytes))).slice(0, length);

/**
 * The id comes from the name, so "XRP Ledger" becomes xrp-ledger, and renaming a network changes
 * its id.
 */
const network = (
  name: string,
  [confirmations, confirmationTime]: [number, string],
  format: Format,
  explorer?: string,
  caip2Id?: string,
): Network => ({
  id: name.toLowerCase().replaceAll(' ', '-'),
  name,
  confirmations,
  confirmationTime,
  explorer,
  caip2Id,
  ...format,
});

const AT_ONCE: [number, string] = [1, 'Near-instant'];

export const NETWORKS = {
  bitcoin: network('Bitcoin', [3, '30 minutes'], segwit('bc', '13'), 'https://mempool.space'),
  lightning: network('Lightning', [0, 'Near-instant'], { pattern: matching(`lnbc[0-9a-z]{50,}`) }),
  ethereum: network('Ethereum', [30, '6 minutes'], EVM, 'https://etherscan.io', 'eip155:1'),
  arbitrum: network('Arbitrum One', [60, '15 minutes'], EVM, 'https://arbiscan.io', 'eip155:42161'),
  base: network('Base', [60, '15 minutes'], EVM, 'https://basescan.org', 'eip155:8453'),
  polygon: network('Polygon', [50, '2 minutes'], EVM, 'https://polygonscan.com', 'eip155:137'),
  avalanche: network(
    'Avalanche C-Chain',
    [20, '1 minute'],
    EVM,
    'https://snowscan.xyz',
    'eip155:43114',
  ),
  solana: network('Solana', AT_ONCE, {
    pattern: matching(`${BASE58}{43,44}`),
    // The fixed first byte keeps the number large enough for 44 characters each time; bytes that
    // begin with zeros could fall short of the pattern.
    toAddress: (bytes) => base58.encode(Uint8Array.of(200, ...bytes.slice(1))),
  }),
  tron: network('Tron', [20, '2 minutes'], base58Check('T', 0x41)),
  litecoin: network('Litecoin', [12, '30 minutes'], segwit('ltc', 'LM')),
  dogecoin: network('Dogecoin', [40, '40 minutes'], base58Check('D', 0x1e)),
  bitcoinCash: network('Bitcoin Cash', [15, '150 minutes'], base58Check('1', 0)),
  xrp: network('XRP Ledger', AT_ONCE, {
    pattern: matching(`r${BASE58}{24,34}`),
    toAddress: (bytes) => base58xrp.encode(withChecksum(0, bytes)),
    memoField: 'tag',
  }),
  stellar: network('Stellar', AT_ONCE, {
    pattern: matching('G[A-Z2-7]{55}'),
    toAddress: (bytes) => `G${base32Of(bytes, 55)}`,
    memoField: 'tag',
  }),
  algorand: network('Algorand', [10, '1 minute'], {
    pattern: matching('[A-Z2-7]{58}'),
    toAddress: (bytes) => base32Of(bytes, 58),
  }),
  cardano: network('Cardano', [15, '10 minutes'], {
    pattern: matching(`addr1${BECH32}{53,98}`),
    // One header byte and 28 more are 232 bits, or 47 words; with the checksum's 6 that is 53, the
    // least that the pattern takes.
    toAddress: (bytes) =>
      bech32.encode('addr', bech32.toWords(Uint8Array.of(0x61, ...bytes.slice(0, 28)))),
  }),
  polkadot: network('Polkadot', [25, '5 minutes'], {
    pattern: matching(`1${BASE58}{45,47}`),
    // The zero byte comes out as the leading 1, and the fixed byte after it keeps the length
    // steady.
    toAddress: (bytes) =>
      base58.encode(Uint8Array.of(0, 200, ...bytes.slice(1), ...sha256(bytes).subarray(0, 2))),
  }),
  near: network('NEAR Protocol', [20, '1 minute'], {
    pattern: matching('[0-9a-f]{64}|[a-z0-9_.-]+\\.near'),
    toAddress: hex.encode,
  }),
  cosmos: network('Cosmos', AT_ONCE, cosmos('cosmos')),
  celestia: network('Celestia', AT_ONCE, cosmos('celestia')),
} satisfies Record<string, Network>;

/** The same for the same seed, so that every new world has the same addresses. */
export const addressOn = ({ toAddress }: Network, seed: string) => toAddress?.(sha256(seed));
