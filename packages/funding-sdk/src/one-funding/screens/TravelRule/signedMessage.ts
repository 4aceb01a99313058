import { sha3_256 } from '@noble/hashes/sha3.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { base64nopad } from '@scure/base';

const PURPOSE = 'Vorlan account holder verification';

/** `iban` is the account's public id, which is written in groups like one. */
export const constructSignatureMessage = async ({
  address,
  iban,
}: {
  address: string;
  iban: string;
}) => base64nopad.encode(sha3_256(utf8ToBytes(PURPOSE + address + iban.replace(/\s/g, ''))));
