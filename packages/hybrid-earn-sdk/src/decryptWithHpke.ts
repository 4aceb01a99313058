import { getLogger } from '@frontend/logger';
import { Chacha20Poly1305 } from '@hpke/chacha20poly1305';
import {
  Aes128Gcm,
  Aes256Gcm,
  CipherSuite,
  DhkemP256HkdfSha256,
  HkdfSha256,
  type RecipientContextParams,
} from '@hpke/core';
import { base64 } from '@scure/base';
import { installWebCrypto } from './webCrypto/installWebCrypto';

installWebCrypto();

const logger = getLogger('decryptWithHpke');

type Aead = ConstructorParameters<typeof CipherSuite>[0]['aead'];

const buildSuite = (aead: Aead) =>
  new CipherSuite({ kem: new DhkemP256HkdfSha256(), kdf: new HkdfSha256(), aead });

/** The sender doesn't say which cipher it took. */
export const buildHpkeSuites = () => [
  { label: 'AES-128-GCM', suite: buildSuite(new Aes128Gcm()) },
  { label: 'ChaCha20Poly1305', suite: buildSuite(new Chacha20Poly1305()) },
  { label: 'AES-256-GCM', suite: buildSuite(new Aes256Gcm()) },
];

interface HpkeMessage {
  recipientKey: RecipientContextParams['recipientKey'];
  /** The sender's one-time public key, in base64 like the text itself. */
  enc: string;
  ciphertext: string;
}

export async function decryptWithHpke({ recipientKey, enc, ciphertext }: HpkeMessage) {
  const encapsulated = base64.decode(enc);
  const sealed = base64.decode(ciphertext);
  for (const { label, suite } of buildHpkeSuites()) {
    try {
      const context = await suite.createRecipientContext({ recipientKey, enc: encapsulated });
      const text = new TextDecoder().decode(await context.open(sealed));
      logger.info(`HPKE decryption succeeded with ${label}`);
      return text;
    } catch {
      logger.debug(`HPKE decryption attempt failed with ${label}`);
    }
  }
  throw new Error(
    '[Hybrid] HPKE decryption failed: none of the supported AEAD suites could decrypt the payload',
  );
}

/** For one answer. The private key stays in memory, and goes with it. */
export async function createHpkeRecipient() {
  const kem = new DhkemP256HkdfSha256();
  const recipientKey = await kem.generateKeyPair();
  const publicKey = await kem.serializePublicKey(recipientKey.publicKey);
  return { recipientKey, publicKey: base64.encode(new Uint8Array(publicKey)) };
}
