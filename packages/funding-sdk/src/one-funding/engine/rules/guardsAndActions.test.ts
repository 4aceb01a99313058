/*
 * Calls guards and actions directly on the merged objects of oneFundingStateMachineSetup, without
 * starting a machine. `given` builds just as much of the arguments as the tested code reads, and
 * `withBanks` adds one bank method to it. A guard is judged by its boolean, an action by the patch
 * it hands to the mocked sdkStateSetter; nothing applies that patch, so the store stays as it was
 * given.
 */
import type { FundingSDKPrivateStore, FundingSDKPublicState } from '../../../core/types';
import { FundingSDKLocalStorage } from '../../context/FundingSDKLocalStorage';
import type { MachineArguments } from '../../context/machine';
import { actions, guards } from './oneFundingStateMachineSetup';

/**
 * The cast through `never` hides that the context is partial: a guard that reads another ref, such
 * as machineInternalRefs, would throw until that ref is added here. A gate is on only if it is
 * listed in `gates`.
 */
function given(state: FundingSDKPublicState, store: object, gates: string[] = []) {
  const context = {
    sdkPublicStoreRef: { current: state },
    sdkPrivateStoreRef: { current: store as FundingSDKPrivateStore },
    sdkStateSetter: jest.fn(),
    sdkLocalStorage: new FundingSDKLocalStorage(FundingSDKLocalStorage.createFallbackBaseStorage()),
    statsigClientRef: { current: { checkGate: (gate: string) => gates.includes(gate) } },
  };
  return { context, event: { type: 'NEXT' } } as never as MachineArguments;
}

/**
 * Account ids are the bank's id plus a position: `bank('b', 'ok', false, true)` has b0, which is
 * not RTP capable, and b1, which is. Without further arguments the bank has an empty account list.
 */
const bank = (id: string, status: string, ...capable: (boolean | undefined)[]) => ({
  item_id: id,
  status,
  accounts: capable.map((rtp_capable, index) => ({ account_id: `${id}${index}`, rtp_capable })),
});

const withBanks = (banks: object[] | undefined, state: FundingSDKPublicState = {}) => {
  const method = { name: 'Bank', information: [{ plaid_banks_info: banks }] };
  const sdkMethod = { mode: '', asset: 'USD', name: 'Bank', flowKey: '', flowSpecificInfo: {} };
  return given(
    { method: 'Bank', ...state },
    { sdkMethods: [{ ...sdkMethod, models: { method } }] },
  );
};

const stale = bank('a', 'needs_update', true);

// The rows fix an order of preference. For Plaid US a bank that is "ok" beats a stale one listed
// before it, and a stale one is still better than none. For RTP the capable account comes first
// even at a stale bank (a0 over b0), and the status decides only where no account is capable.
test.each([
  ['selectPlaidUSAccountIfNotSet', [stale, bank('b', 'ok', undefined)], 'b0'],
  ['selectPlaidUSAccountIfNotSet', [stale], 'a0'],
  ['selectPlaidRTPAccountIfNotSet', [stale, bank('b', 'ok', false, true)], 'b1'],
  ['selectPlaidRTPAccountIfNotSet', [bank('b', 'ok', undefined), stale], 'a0'],
  [
    'selectPlaidRTPAccountIfNotSet',
    [bank('a', 'needs_update', false), bank('b', 'ok', false)],
    'b0',
  ],
] as const)('%s prefers an account that works (%#)', (action, banks, accountId) => {
  const args = withBanks([...banks]);
  actions[action](args);
  // If the setter was not called, the fallback leaves `patch` undefined, and the expectation below
  // fails on an empty list instead of the test crashing here.
  const [patch] = jest.mocked(args.context.sdkStateSetter).mock.calls[0] ?? [];
  // The expected item id is the first character of the account id, so the banks in the table need
  // ids of one letter. Which flow key holds the selection is not checked.
  expect(Object.values(patch?.flowSpecific ?? {})).toEqual([{ itemId: accountId[0], accountId }]);
});

test('an account is chosen by the newer API’s record too', () => {
  // This record has `method_id` and `fsg_enrichment` where the one in `withBanks` has `name` and
  // `information`.
  const method = { method_id: 'Bank', fsg_enrichment: [bank('a', 'ok', true)] };
  const sdkMethod = { mode: '', asset: 'USD', name: 'Bank', flowKey: '', flowSpecificInfo: {} };
  const args = given({ method: 'Bank' }, { sdkMethods: [{ ...sdkMethod, models: { method } }] });
  actions.selectPlaidUSAccountIfNotSet(args);
  expect(args.context.sdkStateSetter).toHaveBeenCalledTimes(1);
});

test('an account that the customer chose stays, and an unknown list is not an empty one', () => {
  const flowSpecific = { PlaidUSDeposit: { itemId: 'a', accountId: 'a0' } };
  // The chosen a0 is at a stale bank while b0 would work, so only respect for the existing choice
  // explains why nothing is written.
  const args = withBanks([stale, bank('b', 'ok', true)], { flowSpecific });
  actions.selectPlaidUSAccountIfNotSet(args);
  expect(args.context.sdkStateSetter).not.toHaveBeenCalled();
  expect(guards.hasNoPlaidUSAccounts(withBanks(undefined))).toBe(false);
  expect(guards.hasNoPlaidUSAccounts(withBanks([bank('a', 'ok')]))).toBe(true);
});

// The third id is not empty, so it is getKnownCpf that turns it down. The last row has a good id
// but fails on the gates, since the list below turns on the deposit gate and not the withdrawal
// one.
test.each([
  ['deposit', '52998224725', true],
  ['deposit', '', false],
  ['deposit', '20-12345678-6', false],
  ['withdraw', '52998224725', false],
] as const)('a %s with the tax id "%s" skips asking for it: %s', (mode, value, skips) => {
  const sdkQueries = { queries: { readProfile: { data: { tax_id: [{ value }] } } } };
  const gates = [
    'funding_should_skip_tax_id_input_screen',
    'funding_enforce_tax_id_in_deposit_flow',
    'funding_use_tax_id_for_fx_methods',
  ];
  expect(guards.shouldSkipBrlCpfInput(given({ mode }, { sdkQueries }, gates))).toBe(skips);
});

test('a test deposit counts until it expires, and is confirmed address by address', () => {
  const testAt = (expires_at: string, address: string) => {
    const satoshiTestInfo = {
      asset: 'BTC',
      network: 'Bitcoin',
      expires_at,
      deposit_address: { address },
    };
    const args = given(
      {},
      { sdkTravelRuleEligibility: { satoshiTest: {}, models: { satoshiTestInfo } } },
    );
    // Only address "one" is confirmed, whatever address the test deposit itself has.
    args.context.sdkLocalStorage.setItem('confirmedSatoshiTestDeposit', {
      BTC: { Bitcoin: { one: true } },
    });
    return [
      guards.isTravelRuleEligibilityMethodSatoshiTestPendingUnexpired(args),
      guards.isTravelRuleSatoshiTestDepositConfirmed(args),
    ];
  };
  // The years lie far enough on either side of the present for the real clock to do.
  expect(testAt('2999-01-01T00:00:00Z', 'one')).toEqual([true, true]);
  expect(testAt('2001-01-01T00:00:00Z', 'another')).toEqual([false, false]);
});
