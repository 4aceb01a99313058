/** @jest-environment node */
import { addLogSink } from '@frontend/logger';
import { base64, hex } from '@scure/base';
import { buildHpkeSuites, createHpkeRecipient, decryptWithHpke } from './decryptWithHpke';
import { subtle } from './webCrypto/subtle';

jest.mock('expo-crypto', () => ({
  getRandomBytes: (count: number) => crypto.getRandomValues(new Uint8Array(count)),
}));

/** From appendix A of RFC 9180. */
const INFO = hex.decode('4f6465206f6e2061204772656369616e2055726e');
const AAD = hex.decode('436f756e742d30');
const PLAINTEXT = 'Beauty is truth, truth beauty';
const VECTORS = [
  {
    label: 'AES-128-GCM',
    ikmR: '668b37171f1072f3cf12ea8a236a45df23fc13b82af3609ad1e354f6ef817550',
    enc: '04a92719c6195d5085104f469a8b9814d5838ff72b60501e2c4466e5e67b325ac98536d7b61a1af4b78e5b7f951c0900be863c403ce65c9bfcb9382657222d18c4',
    ct: '5ad590bb8baa577f8619db35a36311226a896e7342a6d836d8b7bcd2f20b6c7f9076ac232e3ab2523f39513434',
  },
  {
    label: 'ChaCha20Poly1305',
    ikmR: '61092f3f56994dd424405899154a9918353e3e008171517ad576b900ddb275e7',
    enc: '04c07836a0206e04e31d8ae99bfd549380b072a1b1b82e563c935c095827824fc1559eac6fb9e3c70cd3193968994e7fe9781aa103f5b50e934b5b2f387e381291',
    ct: '6469c41c5c81d3aa85432531ecf6460ec945bde1eb428cb2fedf7a29f5a685b4ccb0d057f03ea2952a27bb458b',
  },
];

const platformCrypto = globalThis.crypto;
const provide = (value: object) =>
  Object.defineProperty(globalThis, 'crypto', { configurable: true, value });

const entries: string[] = [];
const removeSink = addLogSink(({ level, message }) => entries.push(`${level}: ${message}`));
beforeEach(() => entries.splice(0));
afterAll(removeSink);

async function seal(label: string, publicKey: string, text: string) {
  const suite = buildHpkeSuites().find((candidate) => candidate.label === label)?.suite;
  if (!suite) throw new Error(`No suite ${label}`);
  const recipientPublicKey = await suite.kem.deserializePublicKey(base64.decode(publicKey));
  const sender = await suite.createSenderContext({ recipientPublicKey });
  const sealed = await sender.seal(new TextEncoder().encode(text));
  return {
    enc: base64.encode(new Uint8Array(sender.enc)),
    ciphertext: base64.encode(new Uint8Array(sealed)),
  };
}

describe.each([
  ['a browser', platformCrypto],
  ['a phone', { getRandomValues: platformCrypto.getRandomValues.bind(platformCrypto), subtle }],
])('with the cryptography of %s', (_platform, provided) => {
  beforeAll(() => void provide(provided));
  afterAll(() => void provide(platformCrypto));

  test.each(VECTORS)('$label opens what the RFC sealed', async ({ label, ikmR, enc, ct }) => {
    const suite = buildHpkeSuites().find((candidate) => candidate.label === label)?.suite;
    const recipientKey = await suite?.kem.deriveKeyPair(hex.decode(ikmR));
    const context = await suite?.createRecipientContext({
      recipientKey: recipientKey as CryptoKeyPair,
      enc: hex.decode(enc),
      info: INFO,
    });
    const opened = await context?.open(hex.decode(ct), AAD);
    expect(new TextDecoder().decode(opened)).toBe(PLAINTEXT);
  });

  test('finds the cipher that the sender took, and logs nothing of the text', async () => {
    const { recipientKey, publicKey } = await createHpkeRecipient();
    const message = await seal('AES-256-GCM', publicKey, 'a private key');
    expect(await decryptWithHpke({ recipientKey, ...message })).toBe('a private key');
    expect(entries).toEqual([
      'debug: HPKE decryption attempt failed with AES-128-GCM',
      'debug: HPKE decryption attempt failed with ChaCha20Poly1305',
      'info: HPKE decryption succeeded with AES-256-GCM',
    ]);
  });

  test('opens nothing that was sealed for another key', async () => {
    const { recipientKey } = await createHpkeRecipient();
    const message = await seal(
      'AES-128-GCM',
      (await createHpkeRecipient()).publicKey,
      'a private key',
    );
    await expect(decryptWithHpke({ recipientKey, ...message })).rejects.toThrow(
      'none of the supported AEAD suites could decrypt the payload',
    );
    await expect(decryptWithHpke({ recipientKey, enc: '?', ciphertext: '' })).rejects.toThrow();
    expect(entries.filter((entry) => entry.startsWith('info'))).toEqual([]);
  });
});
