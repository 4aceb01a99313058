import { addressToWallet } from './useSignMessage';

const HOST = 'https://api.example/v1';

test.each([
  [`${HOST}/wallets/old/rpc`, 'new', `${HOST}/wallets/new/rpc`],
  [`${HOST}/wallets/old/rpc`, '$&', `${HOST}/wallets/$&/rpc`],
  [`${HOST}/wallets/old/rpc`, undefined, `${HOST}/wallets/old/rpc`],
  [`${HOST}/wallets/old/rpc/more`, 'new', `${HOST}/wallets/old/rpc/more`],
  [`${HOST}/wallets/a/b/rpc`, 'new', `${HOST}/wallets/a/b/rpc`],
])('the request %s for the wallet %s goes to %s', (url, walletId, expected) => {
  expect(addressToWallet({ url, method: 'POST' }, walletId)).toEqual({
    url: expected,
    method: 'POST',
  });
});
