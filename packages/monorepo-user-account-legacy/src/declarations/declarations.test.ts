import { act, renderHook, waitFor } from '@testing-library/react';
import {
  canadaClientCertificationStatusSelector,
  getMarginEligibilityRequestBody,
  getMarginEligibilityStatus,
  MARGIN_ELIGIBILITY_CONFIRMATION_SENTENCES as SENTENCES,
  type StateWithUserAccount,
  setAccountProfile,
  useCreateUserDeclaration,
  useSubmitCanadaClientCertification,
  useSubmitMarginEligibilityDeclaration,
} from '..';
import { createTestAccount } from '../testAccount';

const profileOf = (country: string) => ({
  country,
  created_time: 0,
  tier: 3,
  tier_bucket: 'intermediate',
});

afterEach(() => {
  jest.restoreAllMocks();
});

test.each([
  ['US', { permitted_client_canada: { declaration: 'enabled' } }, 'NOT_REQUIRED'],
  ['DE', { permitted_client_canada: { declaration: 'enabled' } }, 'NOT_REQUIRED'],
  ['CA', { permitted_client_ontario: { declaration: 'unset' } }, 'NOT_ENROLLED'],
  ['CA', { permitted_client_canada: { declaration: 'enabled', status: 'pending' } }, 'APPROVED'],
  ['CA', { permitted_client_canada: { declaration: 'disabled', status: 'pending' } }, 'PENDING'],
  [
    'US',
    { eligible_contract_participant: { declaration: 'enabled', status: 'shutoff-pending' } },
    'SHUTOFF_PENDING',
  ],
  [
    'US',
    { eligible_contract_participant: { declaration: 'enabled', status: 'user-rejected' } },
    'REJECTED',
  ],
  [
    'US',
    { eligible_contract_participant: { declaration: 'disabled', status: 'approved' } },
    undefined,
  ],
])('margin in %s with %j is %s', (country, result, status) => {
  expect(getMarginEligibilityStatus({ result }, { country }, true)).toBe(status);
  expect(getMarginEligibilityStatus({ result }, { country }, false)).toBeUndefined();
});

test.each([
  ['US', SENTENCES.US.enabled, { eligible_contract_participant: 'enabled' }],
  ['CA', SENTENCES.CA.disabled, { permitted_client_canada: { selection: 'disabled' } }],
  ['US', SENTENCES.CA.enabled, {}],
  ['GB', SENTENCES.US.enabled, {}],
])('in %s the sentence %s declares %j', (country, sentence, body) => {
  const state = { userAccount: { accountProfile: { country } } } as StateWithUserAccount;
  expect(getMarginEligibilityRequestBody(state, sentence)).toEqual(body);
});

test('a failed declaration can be sent again, and leaves nothing to the next screen', async () => {
  const statuses = [400];
  const { store, requests, signIn, wrapper } = createTestAccount({
    'POST /account/declaration': () => ({ status: statuses.shift() ?? 200 }),
    'GET /account/declaration': () => ({ result: {} }),
  });
  await signIn();
  store.dispatch(setAccountProfile(profileOf('US')));
  const { result, unmount } = renderHook(useSubmitMarginEligibilityDeclaration, { wrapper });
  act(() => result.current.retry());
  expect(result.current.isLoading).toBe(false);

  act(() => result.current.submit(SENTENCES.US.enabled));
  expect(result.current.isLoading).toBe(true);
  await waitFor(() => expect(result.current.error).toBe('Failed with 400'));
  expect(result.current.isLoading).toBe(false);
  act(() => result.current.retry());
  await waitFor(() => expect(result.current).toMatchObject({ success: true, error: undefined }));
  expect(requests.filter((route) => route.startsWith('POST'))).toHaveLength(2);

  unmount();
  const next = renderHook(useSubmitMarginEligibilityDeclaration, { wrapper });
  expect(next.result.current).toMatchObject({ success: false, error: undefined });
});

test('the certification of a Canadian customer follows the declaration, though no answer arrives', async () => {
  let declaration = 'unset';
  const { store, signIn, wrapper } = createTestAccount({
    'GET /account/declaration': () => ({
      result: {
        permitted_client_canada: { declaration },
        permitted_client_ontario: { declaration: 'unset' },
      },
    }),
    'POST /account/declaration': (body) => {
      declaration = (body as { permitted_client_canada: { selection: string } })
        .permitted_client_canada.selection;
      return { status: 503 };
    },
  });
  const aggregate = () => canadaClientCertificationStatusSelector(store.getState())?.aggregate;
  await signIn();
  store.dispatch(setAccountProfile(profileOf('CA')));
  await waitFor(() => expect(aggregate()).toBe('some_unset'));
  const { result } = renderHook(useSubmitCanadaClientCertification, { wrapper });
  act(() => result.current.submit('enabled'));
  await waitFor(() => expect(aggregate()).toBe('all_set'));
  expect(result.current).toMatchObject({ success: true, isLoading: false });
});

test('a created declaration is read again, a failed one is not', async () => {
  const statuses = [400];
  const { store, requests, signIn, wrapper } = createTestAccount({
    'POST /account/declaration': () => ({ status: statuses.shift() ?? 200 }),
    'GET /account/declaration': () => ({ result: {} }),
  });
  await signIn();
  store.dispatch(setAccountProfile(profileOf('US')));
  await waitFor(() => expect(requests).toContain('GET /account/declaration'));
  requests.length = 0;
  const { result } = renderHook(() => useCreateUserDeclaration(), { wrapper });
  const payload = { eligible_contract_participant: 'enabled' } as const;
  await act(() => expect(result.current.createUserDeclaration(payload)).rejects.toThrow());
  expect(requests).toEqual(['POST /account/declaration']);
  await act(() => result.current.createUserDeclaration(payload));
  await waitFor(() => expect(requests.at(-1)).toBe('GET /account/declaration'));
});
