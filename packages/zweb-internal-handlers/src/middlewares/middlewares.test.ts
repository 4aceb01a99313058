/** @jest-environment node */
import { setZwebRequestConfig, type ZwebOperation } from '@frontend/zweb-request';
import { twoStepMiddleware, type ZwebOperationRequest, zwebHandlersMiddleware } from './index';

const operation: ZwebOperation = {
  id: 'readThings',
  module: 'things',
  route: '/things',
  security: true,
  routeParams: { path: [], query: [{ name: 'account_id' }, { name: 'preferred_asset_name' }] },
};
/**
 * Declares no `account_id`, so the account step passes its requests on untouched.
 */
const withoutAccount: ZwebOperation = { ...operation, routeParams: { path: [], query: [] } };

const run = async (request?: ZwebOperationRequest, record = withoutAccount) =>
  (await zwebHandlersMiddleware({ request, operation: record })).request;

beforeEach(() => setZwebRequestConfig({ domain: '', meta: { account_id: 'configured' } }));

// A filled query value wins over the payload (`futures_contract` beside `equity` gives 18), while
// an empty one gives way to it. The lookup is exact: `EQUITY` and a list find no feature.
test.each([
  [{ query: { asset_class: 'futures_contract' } }, 18],
  [{ query: { asset_class: 'equity_pair' } }, 16],
  [{ query: { asset_class: '' }, payload: { asset_class: 'tokenized_asset' } }, 19],
  [{ query: { asset_class: 'futures_contract' }, payload: { asset_class: 'equity' } }, 18],
  [{ query: { asset_class: 'EQUITY' } }, undefined],
  [{ query: { asset_class: ['equity'] } }, undefined],
])('tags %j with feature %s', async (request, feature) => {
  const config = { segmentation: { channel: 2 } };
  const adjusted = await run({ ...request, config });
  // Without a feature the spread adds nothing, and the caller's channel has to remain either way.
  expect(adjusted?.config?.segmentation).toEqual({ channel: 2, ...(feature && { feature }) });
  // The caller's object must not have been written into.
  expect(config).toEqual({ segmentation: { channel: 2 } });
});

test.each<[string, ZwebOperationRequest | undefined, unknown]>([
  ['fills in the configured account', undefined, 'configured'],
  ['replaces an empty account', { query: { account_id: '' } }, 'configured'],
  ['keeps the account of the caller', { query: { account_id: 'own' } }, 'own'],
  ['adds none to one in the payload', { payload: { account_id: 'own' } }, undefined],
])('%s', async (_name, request, expected) => {
  expect((await run(request, operation))?.query?.account_id).toBe(expected);
  // An account is configured here too, but this operation doesn't declare it, so not even an empty
  // query may appear.
  expect((await run(undefined))?.query).toBeUndefined();
});

// Just the boolean and the exact lower-case text count as delayed.
test.each([
  [true, 'omit'],
  ['true', 'omit'],
  ['TRUE', undefined],
  [1, undefined],
])('sends delayed=%j with credentials %s', async (delayed, credentials) => {
  const request = { query: { delayed } };
  expect((await run(request))?.options?.credentials).toBe(credentials);
  const older = await twoStepMiddleware({ request, operation });
  // The two-step chain has no credentials step, so it must not create `options` even for delayed
  // data.
  expect(older.request?.options).toBeUndefined();
});
