/*
 * Plays the customer journeys of VERIFICATION_ROADS through the rendered onboarding app against a
 * sandbox backend, and checks how each ends. While a road runs, the wrapped Screen keeps hold of
 * the current machine, which `make` refetches and waits on, and adds the flow's layouts to
 * `drawn`. That set outlives the single tests, so a later test can compare it with the full list
 * of layouts. The last two tests render nothing: one looks up texts, the other matches flows to
 * guard schemas.
 */
import { getKycFlow, type KycFlow } from '@frontend/kyc-flows';
import { ComponentRegistry, useKycFlowsMachine } from '@frontend/kyc-flows-ui-mobile';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { loadedTexts } from '@frontend/monorepo-intl-legacy';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { sanitizei18nKey } from '../packages/kyc-flows-ui-mobile/src/schema-components/texts/textKeys';
import {
  conditionalLayouts,
  getModalUiLayout,
  localLayouts,
} from '../packages/onboarding-mobile/src/layouts/localLayouts';
import * as modals from '../packages/onboarding-mobile/src/layouts/modal/layouts';
import * as guards from '../packages/onboarding-mobile/src/layouts/ukDerivatives/guardSchemas';
import { getFormUiSchemaByTitle } from '../packages/onboarding-mobile/src/useGetUiSchema';
import { renderRoute } from './renderApp';
import { runSandbox } from './runSandbox';
import { type Move, VERIFICATION_ROADS } from './verificationRoads';

jest.mock('expo-location', () => ({
  requestForegroundPermissionsAsync: async () => ({ granted: true }),
  getCurrentPositionAsync: async () => ({ coords: { latitude: 41.14, longitude: -104.82 } }),
}));

const backend = runSandbox();
const email = 'demo@vorlan.test';

const allLayouts = [
  ...Object.values(localLayouts),
  ...conditionalLayouts.map(({ uiSchema }) => uiSchema),
  ...Object.values(modals),
];
const drawn = new Set<unknown>();
let machine: ReturnType<typeof useKycFlowsMachine>;

/**
 * Skips a flow whose next step brings its own form schema, as no local layout is drawn then. A
 * result outside `allLayouts` does no harm, since the comparison looks only for known layouts.
 */
function noteLayoutsOf(flow: KycFlow | undefined) {
  if (!flow || flow.next?.ui_schemas?.form) return;
  drawn.add(getFormUiSchemaByTitle(flow, flow.title)).add(getModalUiLayout(flow));
}

// Each page of a step says which layout it belongs to. Documents have tests of their own.
const { Screen = () => null } = ComponentRegistry;
ComponentRegistry.Screen = function WatchedScreen(props) {
  const current = useKycFlowsMachine();
  // Has no dependency list, so it runs after each render and `machine` doesn't go stale between
  // moves.
  useEffect(() => {
    machine = current;
    noteLayoutsOf(current.state.context.flow);
  });
  return <Screen {...props} />;
};
// This text is what 'SEND DOCUMENTS' waits for before it calls the backend.
ComponentRegistry.DocumentField = () => 'A document';

const BACKEND_MOVES = new Map<Move, (flow: string) => Promise<unknown>>([
  ['PASS', (flow) => backend.control('passFlowStep', { email, flow })],
  ['REJECT', (flow) => backend.control('rejectFlowStep', { email, flow })],
  ['A DAY PASSES', () => backend.advanceClock(86_400_000)],
  [
    'SEND DOCUMENTS',
    (flow) =>
      screen.findByText('A document').then(() => backend.control('sendDocuments', { email, flow })),
  ],
]);

/**
 * Looks among the backend moves first, so 'PASS' is never searched for as a button. Of several
 * equal texts the last is pressed.
 */
async function make(move: Move, flowName: string) {
  const backendMove = BACKEND_MOVES.get(move);
  if (backendMove) {
    await backendMove(flowName);
    // The backend changed without the app's doing, so the flows are fetched again.
    await act(async () => machine.refetchKycFlows?.());
  } else if (move instanceof RegExp) await screen.findAllByText(move);
  else if (move === 'TICK ALL')
    for (const box of await screen.findAllByRole('checkbox')) fireEvent.click(box);
  else if (typeof move === 'string')
    fireEvent.click((await screen.findAllByText(move)).at(-1) as Element);
  else {
    for (const [label, value] of Object.entries(move.fill))
      fireEvent.change(await screen.findByLabelText(label), { target: { value } });
  }
  // Without a service the value is undefined, not false, so the wait goes on.
  await waitFor(() => expect(machine.service?.getSnapshot().matches('Submitting')).toBe(false));
}

beforeEach(() => backend.reset());

describe('the roads through the local layouts', () => {
  test.each(
    VERIFICATION_ROADS.map(([situation, flowName, end, ...moves]) => ({
      situation,
      flowName,
      end,
      moves,
    })),
  )('$situation ends $end', async ({ situation, flowName, end, moves }) => {
    await backend.situations({ [email]: [situation as never] });
    const params = { screen: 'KycFlowExecutor', params: { flowName } } as const;
    const { store } = await renderRoute('Onboarding', { customer: 'demo', params });
    for (const move of moves) await make(move, flowName);
    if (end === 'signed out')
      return waitFor(() => expect(isAuthenticatedSelector(store.getState())).toBe(false));
    return waitFor(async () => {
      const { data } = await getKycFlow({ path: { id: flowName } });
      // Any status but 'completed' counts as 'due'.
      expect(data.result.status === 'completed' ? 'completed' : 'due').toBe(end);
    });
  });

  // Counts on all roads above having run.
  test('leave none out', () => {
    // Compares by identity: an equal copy of a layout would count as left out.
    expect(allLayouts.filter((layout) => !drawn.has(layout))).toEqual([]);
  });
});

test('every text of every layout and guard is in the tables', () => {
  const TEXT_SETTINGS = ['value', 'text', 'title', 'label', 'continueTitle'];
  const missing = new Set<string>();
  // Serves as a walk through nested objects; its result is dropped. The replacer must return
  // `value`, or the walk would stop there. Empty texts and those starting with $, % or a space are
  // passed over.
  JSON.stringify([allLayouts, guards], (name, value: unknown) => {
    const isText =
      TEXT_SETTINGS.includes(name) && typeof value === 'string' && /^[^$% ]/.test(value);
    if (isText && !loadedTexts.exists(sanitizei18nKey(value))) missing.add(value);
    return value;
  });
  // Exactly these two may lack an entry, in the order the walk meets them.
  expect([...missing]).toEqual(['Phone for Plaid Layer', 'Verify you address']);
});

// With status 'open', a retake changes the schema, and a needed document outweighs the retake.
test.each([
  [{ status: 'open' }, guards.ukDerivativesOnboardingOpenSchemaMobile],
  [
    { status: 'open', context: { is_retake: true } },
    guards.ukDerivativesOnboardingRetakeTestSchemaMobile,
  ],
  [
    {
      status: 'open',
      context: { is_retake: true },
      next: { document_verifications: { verifications: [{ status: 'needed', reason: {} }] } },
    },
    guards.ukDerivativesOnboardingDocumentsFailedSchemaMobile,
  ],
  [
    { status: 'open', name: 'uk_derivatives_corporate' },
    guards.ukDerivativesOnboardingOpenCorpSchemaMobile,
  ],
  [{ status: 'pending' }, guards.ukDerivativesOnboardingPendingDocsSchemaMobile],
  [{ status: 'blocked' }, guards.ukDerivativesOnboardingBlockedSchemaMobile],
  [{ status: 'open', name: 'intermediate' }, undefined],
])('the guard of UK derivatives follows the flow (%j)', (standing, schema) => {
  // `standing` is spread last, so a case's own name replaces the default.
  const flow = { name: 'uk_derivatives_individual', ...standing } as KycFlow;
  expect(guards.getUkDerivativesGuardSchema(flow, 'mobile')).toBe(schema);
});
