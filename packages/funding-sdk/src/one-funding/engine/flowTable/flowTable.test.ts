/*
 * Checks the assembled state machine against the list of screens. Two tests are structural:
 * resting states and screens must match, and each screen must be reachable with a hook that loads.
 * The third drives flows at random from fixed seeds, compares machine and screens after each step,
 * and then goes back until the flow closes. A failure names the steps taken, so the walk can be
 * repeated.
 */
import type { AnyStateNode } from 'xstate';
import type { EntrypointDescriptor } from '../../../core/types';
import type { OneFundingMachineEvent } from '../../context/events';
import { oneFundingStateMachine } from '../machine/oneFundingStateMachine';
import { toDotNotation } from '../rules/stateValues';
import {
  getScreenDefinition,
  SCREEN_ROWS,
  SCREEN_DEFINITIONS_BY_STATE_IN_DOT_NOTATION as SCREENS_BY_STATE,
  STATE_VALUES_WITHOUT_SCREEN,
} from '../screenRegistry/screenDefinitions';
import { type Flow, itemOf, runFlow } from '../testing/runFlow';

/**
 * Depth first, and without the node itself, which is why the root is added separately for
 * ALL_EVENTS.
 */
const descendantsOf = (node: AnyStateNode): AnyStateNode[] =>
  Object.values(node.states).flatMap((child) => [child, ...descendantsOf(child)]);

const root = oneFundingStateMachine.root as AnyStateNode;
const nodes = descendantsOf(root);
const pathOf = (node: AnyStateNode) => `.${node.path.join('.')}`;

test('every state shows one screen, or only decides where to go', () => {
  // `state` is a string or an array, and flatMap levels both; an empty array adds nothing.
  const listed = SCREEN_ROWS.flatMap(([, { state }]) => state);
  // An entry whose first index is not its own has been listed before, so two screens claiming one
  // state fail here.
  expect(listed.filter((state, index) => listed.indexOf(state) !== index)).toEqual([]);

  // A state with an `always` transition is left at once and needs no screen. What remains must
  // have a screen or be in the list of known exceptions.
  const restingPlaces = nodes.filter(({ type, always }) => type === 'atomic' && !always?.length);
  const withoutScreen = restingPlaces.map(pathOf).filter((path) => !SCREENS_BY_STATE[path]);
  const expected = STATE_VALUES_WITHOUT_SCREEN.map((value) => toDotNotation(value));
  expect(withoutScreen.sort()).toEqual(expected.sort());
});

test('something leads to every screen, and its hook loads', async () => {
  const reached = new Set<AnyStateNode>();
  // Walks the transitions without evaluating guards, so it shows that a way exists, not that a
  // customer can take it. `isTarget` is false for parents: their transitions apply, but their
  // initial child is not entered.
  function visit(node: AnyStateNode | undefined, isTarget = true) {
    if (!node || node === root) return;
    // Must come before the check of `reached`. A node may be met first as a parent and only later
    // as a target, and its initial child would then be missed.
    if (isTarget) visit(node.initial?.target?.[0]);
    if (reached.has(node)) return;
    reached.add(node);
    visit(node.parent, false);
    const transitions = [...[...node.transitions.values()].flat(), ...(node.always ?? [])];
    // A transition that just runs actions has no target, hence the empty default.
    for (const target of transitions.flatMap(({ target = [] }) => target)) visit(target);
  }
  // The root is never visited, so its other transitions do not count as ways in. START opens the
  // flow, and ERROR can come from anywhere.
  for (const type of ['START', 'ERROR']) visit(root.transitions.get(type)?.[0]?.target?.[0]);

  const paths = [...reached].map(pathOf);
  expect(Object.keys(SCREENS_BY_STATE).filter((path) => !paths.includes(path))).toEqual([]);
  // A misspelt export would give undefined here rather than a function.
  for (const [, { hook }] of SCREEN_ROWS) expect(await hook()).toBeInstanceOf(Function);
});

/**
 * Covers the three deposit types that the STARTED guards name, two that fall through to the
 * default, and the withdrawals.
 */
const ENTRIES: EntrypointDescriptor[] = [
  { type: 'deposit' },
  { type: 'depositAsset', payload: { asset: 'BTC' } },
  { type: 'depositFiatAutoSelectAssetAndMethod' },
  { type: 'depositFiatPlaidUSConnectBankAccount' },
  {
    type: 'depositAddressVerification',
    payload: { asset: 'BTC', network: 'Bitcoin', travelRuleEligibilityId: 'AV-1' },
  },
  { type: 'withdraw' },
  { type: 'withdrawCrypto', payload: { asset: 'XLM' } },
  { type: 'withdrawFiat', payload: { asset: 'EUR' } },
  { type: 'addWithdrawalAddress', payload: { asset: 'XLM' } },
];

/**
 * Drops internal events and those that start or close the flow. The pattern tests prefixes, so
 * START excludes STARTED too.
 */
const isOfCustomer = (type: string) => !/^(_|xstate\.|START|CLOSE)/.test(type);
/**
 * Repeated names are kept, so an event that many states handle is picked more often.
 */
const ALL_EVENTS = [root, ...nodes].flatMap(({ ownEvents }) => ownEvents).filter(isOfCustomer);

/** The same walk for the same seed. */
function createPicker(seed: number) {
  // The seed must not be 0, or the state would stay 0. For 7919 the first state is 382258049;
  // divided by 16 and rounded down that is 23891128, and modulo the nine entries 7, so the first
  // walk starts with `withdrawFiat`.
  let state = seed;
  return <Item>(items: readonly Item[]): Item => {
    // The product stays below 2^53, so the arithmetic is exact and the walk is the same
    // everywhere.
    state = (state * 48_271) % 2_147_483_647;
    return items[Math.floor(state / 16) % items.length] as Item;
  };
}

async function takeStep(flow: Flow, pick: ReturnType<typeof createPicker>): Promise<string> {
  // Eight of twelve picks are events of the current place, so that walks get far; the other four
  // kinds have one chance in twelve each.
  const kind = pick([...Array(8).fill('own'), 'any', 'back', 'swipe', 'explain']);
  if (kind === 'swipe') await flow.swipeBack();
  // This sheet is opened through the routing driver and not by a machine event. On top of itself
  // it would count as a screen shown twice.
  if (kind === 'explain' && flow.screens().at(-1) !== 'InlineSecondary') {
    flow.controls.routingDriver.goTo('InlineSecondary');
  }
  if (kind === 'swipe' || kind === 'explain') return kind;

  const node = nodes.find((each) => pathOf(each) === `.${flow.place()}`);
  // Looks at the state and two levels above it. The filter on `path[1]` drops the root and
  // top-level states, so the limits events of `deposit` come up through 'any' alone.
  const around = [node, node?.parent, node?.parent?.parent].filter((each) => each?.path[1]);
  const own = around.flatMap((each) => each?.ownEvents ?? []).filter(isOfCustomer);
  // Where no own event exists, the walk picks an asset first and then a method for it.
  const choosing = flow.state.current.asset ? 'SELECT_SDK_LIST_ITEM' : 'SELECT_ASSET';
  const forward = own.length > 0 ? own : [choosing];
  const type = pick(kind === 'back' ? ['BACK'] : kind === 'any' ? ALL_EVENTS : forward);

  const { sdkAssetsMap, sdkMethods = [] } = flow.privateStore.current;
  // Picking from an empty list would give undefined, and there would be no item to send.
  if (type === 'SELECT_SDK_LIST_ITEM' && sdkMethods.length === 0) return 'nothing';
  // `addressModel` goes along with every event, whether it is needed or not; the asset and the
  // list item are added just for the events that carry them.
  await flow.send({
    type,
    addressModel: { id: 'cold wallet' },
    ...(type === 'SELECT_ASSET' && { data: { asset: pick([...(sdkAssetsMap?.keys() ?? [])]) } }),
    ...(type === 'SELECT_SDK_LIST_ITEM' && { sdkListItem: itemOf(pick(sdkMethods)) }),
  } as never as OneFundingMachineEvent);
  return type;
}

function findFault(flow: Flow): string | undefined {
  const { value } = flow.machine.getSnapshot();
  const screens = flow.screens();
  // Comes first because `closed` has no screen and would fail the next check.
  if (value === 'closed') return screens.length > 0 ? 'screens outlast the flow' : undefined;
  const own = getScreenDefinition.ByStateValue(value)?.name;
  if (!own) return 'it rests in a state without a screen';
  // `InlineSecondary` has no machine state, so the topmost other screen must be the one that
  // belongs to the current state.
  if (screens.findLast((name) => name !== 'InlineSecondary') !== own) return 'out of step';
  if (new Set(screens).size < screens.length) return 'a screen is shown twice';
  // The lowest screen must be a full one, since a sheet needs something beneath it.
  const bottom = getScreenDefinition.ByScreenName(screens[0] ?? '');
  return bottom.layer === 'Secondary' ? 'a sheet stands over nothing' : undefined;
}

test('in any walk, machine and screens stay in step, and going back ends the flow', async () => {
  const seen = new Set<string>();
  for (let seed = 1; seed <= 400; seed += 1) {
    const pick = createPicker(seed * 7919);
    const entry = pick(ENTRIES);
    const config = { isShowCryptoDepositInstructions: pick([true, false]) };
    const flow = await runFlow(entry, { config });
    const steps: string[] = [entry.type];
    // The default is evaluated on each call, so `check()` inspects the flow as it is at that
    // moment.
    const check = (fault = findFault(flow)) => {
      if (fault) throw new Error(`${fault} in ${flow.place()} [${flow.screens()}] after ${steps}`);
    };

    check();
    // `steps` already holds the entry, so a walk has at most 29 random steps.
    while (steps.length < 30 && flow.place() !== 'closed') {
      seen.add(flow.place());
      steps.push(await takeStep(flow, pick));
      check();
    }

    while (flow.place() !== 'closed') {
      // What one BACK must leave. From [A, B, InlineSecondary] it is [A]: the inline sheet does
      // not count as a step of its own and goes together with B.
      const below = flow
        .screens()
        .filter((name) => name !== 'InlineSecondary')
        .slice(0, -1);
      steps.push('BACK');
      await flow.send({ type: 'BACK' });
      check();
      // Comparing after every BACK also bounds the loop: each round has to remove a screen, or the
      // test fails.
      if (`${flow.screens()}` !== `${below}`) check(`back does not lead to [${below}]`);
    }
  }
  // A walk that never gets far proves little.
  expect(seen.size).toBeGreaterThan(Object.keys(SCREENS_BY_STATE).length / 2);
}, 120_000);
