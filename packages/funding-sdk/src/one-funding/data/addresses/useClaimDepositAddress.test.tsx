/*
 * Checks which request the hook builds under each setting of the gate. The mutations are mocked to
 * echo their input, so a row's expected value is either the request itself or the message of the
 * error. Two rows give all fields, and two give only those of the other API.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import { FundingSDKContext, type FundingSDKContextValue } from '../../context';
import { type ClaimRequest, useClaimDepositAddress } from './useClaimDepositAddress';

// Each answers with what it was sent.
jest.mock('../fundingData/createZwebMutationOptions', () => ({
  createZwebMutationOptions: {
    createDepositAddress: () => ({
      gcTime: 0,
      // Wrapped once more than the V1 answer below, since the hook unwraps this one with
      // `selectResult` and that one with `selectData`.
      mutationFn: async (result: object) => ({ data: { result } }),
    }),
    claimFundingDepositAddressV1: () => ({
      gcTime: 0,
      mutationFn: async (data: object) => ({ data }),
    }),
  },
}));

async function claim(isV1Switchover: boolean, request: ClaimRequest) {
  const client = new QueryClient();
  const sdkPrivateStoreRef = {
    current: { apiMigrationGates: { isV1Switchover } },
    subscribe: () => () => undefined,
  };
  // No default account is set, which is why the V0 row expects an empty query.
  const sdk = { sdkPrivateStoreRef } as unknown as FundingSDKContextValue;
  const { result } = renderHook(useClaimDepositAddress, {
    wrapper: ({ children }) => (
      <QueryClientProvider client={client}>
        <FundingSDKContext value={sdk}>{children}</FundingSDKContext>
      </QueryClientProvider>
    ),
  });
  // A rejection becomes its message, so that failures fit the same table as requests.
  return await act(() =>
    result.current.claimDepositAddress(request).catch(({ message }) => message),
  );
}

const V0 = { asset: 'BTC', assetClass: 'currency', method: 'Bitcoin' };
const V1 = { methodId: '7' };

test.each([
  [
    false,
    { ...V0, ...V1 },
    { query: {}, payload: { asset: 'BTC', asset_class: 'currency', method: 'Bitcoin' } },
  ],
  [true, { ...V0, ...V1 }, { payload: { method_id: '7' } }],
  [false, V1, 'asset, assetClass, and method are required for V0 deposit address creation'],
  [true, V0, 'methodId is required for V1 deposit address claim'],
])('switched over: %s, asked with %j', async (isV1Switchover, request, expected) => {
  // Strict equality tells `{}` from `{ account_id: undefined }`, so the key itself has to be
  // absent.
  expect(await claim(isV1Switchover, request)).toStrictEqual(expected);
});
