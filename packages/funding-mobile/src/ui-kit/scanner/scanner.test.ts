/*
 * Checks how scanned texts become addresses and how the hook picks one of many codes. The two
 * tables run `parseCryptoUri` alone, once for texts that fit the asset and once for those that
 * don't. The last test runs the hook with the real parser.
 */
import { parseCryptoUri } from '@frontend/funding-sdk';
import { renderHook } from '@testing-library/react';
import { useScanCryptoAddress } from './useScanCryptoAddress';

// Each row holds the text, the asset and the result. Without an asset the Lightning invoice is
// wanted: the same kind of `bitcoin:` link gives `lnbc10u1p` there, but `bc1qabc` for BTC.
// Capitals are lowered in `BC1QABC` but kept in `1BoatSLRH`, where case matters. For a token
// transfer the address is the receiver's, not the token contract's.
test.each<[string, string | undefined, { address: string; tagOrMemo?: string }]>([
  [' bc1qabc ', 'BTC', { address: 'bc1qabc' }],
  ['bitcoin:1BoatSLRH?amount=0.1&label=Shop', 'BTC', { address: '1BoatSLRH' }],
  ['BITCOIN:BC1QABC', 'BTC', { address: 'bc1qabc' }],
  ['lightning:LNBC10U1P', undefined, { address: 'lnbc10u1p' }],
  ['ripple:rAbc?dt=42', 'XRP', { address: 'rAbc', tagOrMemo: '42' }],
  ['rAbc?dt=42', 'XRP', { address: 'rAbc', tagOrMemo: '42' }],
  ['web+stellar:pay?destination=GABC&memo=a%20b', 'XLM', { address: 'GABC', tagOrMemo: 'a b' }],
  ['ethereum:pay-0xAbc@1?value=1', 'ETH', { address: '0xAbc' }],
  ['ethereum:0xToken@1/transfer?address=0xFriend&uint256=5', 'USDC', { address: '0xFriend' }],
  ['bitcoin:bc1qabc?amount=1&lightning=LNBC10U1P', undefined, { address: 'lnbc10u1p' }],
  ['BITCOIN:BC1QABC?AMOUNT=1&LIGHTNING=LNBC10U1P', undefined, { address: 'lnbc10u1p' }],
  ['bitcoin:bc1qabc?lightning=LNBC10U1P', 'BTC', { address: 'bc1qabc' }],
  ['algorand://ALGOADDRESS?amount=1', 'ALGO', { address: 'ALGOADDRESS' }],
  ['algorand://ALGOADDRESS?amount=1&asset=31566704', 'USDC', { address: 'ALGOADDRESS' }],
  ['web+cardano:addr1abc?amount=1', 'ADA', { address: 'addr1abc' }],
  ['monero:4abc?tx_amount=1', 'XMR', { address: '4abc' }],
  ['dash:Xabc?amount=1', 'DASH', { address: 'Xabc' }],
  ['zcash:t1abc?amount=1', 'ZEC', { address: 't1abc' }],
  ['kaspa:qqabc', 'KAS', { address: 'kaspa:qqabc' }],
])('reads %s', (text, asset, expected) => {
  expect(parseCryptoUri(text, asset)).toEqual({ ...expected, isSchemeMismatch: false });
});

// These cover the scheme of another chain, a contract call other than a transfer, a web link, even
// one within `solana:`, and a link with no address in it.
test.each([
  ['ethereum:0xAbc', 'BTC'],
  ['bitcoin:bc1qabc', 'USDC'],
  ['solana:So1', 'ETH'],
  ['algorand://ALGOADDRESS', 'ADA'],
  ['ethereum:0xAbc', 'XMR'],
  ['ethereum:0xToken/approve?address=0xThief', 'USDC'],
  ['https://shop.example/pay', 'BTC'],
  ['solana:https://shop.example/pay', 'SOL'],
  ['bitcoin:?amount=1', 'BTC'],
])('takes %s for no address of %s', (text, asset) => {
  // Only the flag is checked, as the hook drops the rest of the result on a mismatch.
  expect(parseCryptoUri(text, asset).isSchemeMismatch).toBe(true);
});

test('passes on the first code that fits, once for each opening', () => {
  const onSuccess = jest.fn();
  const { result, rerender } = renderHook(
    (visible) => useScanCryptoAddress({ assetId: 'BTC', onSuccess, visible }),
    { initialProps: true },
  );
  // The empty text and the Ethereum address are passed over without using up the opening. `first`
  // is taken, so `second` comes too late, though it would fit.
  for (const data of ['', 'ethereum:0xAbc', 'bitcoin:first', 'second']) result.current({ data });
  // Closing in between is needed: the hook resets when `visible` changes to true, not on a mere
  // rerender.
  rerender(false);
  rerender(true);
  result.current({ data: 'third' });
  expect(onSuccess.mock.calls).toEqual([[{ address: 'first' }], [{ address: 'third' }]]);
});
