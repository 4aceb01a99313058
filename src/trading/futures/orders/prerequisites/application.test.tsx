/*
 * Runs the prerequisite hook inside the rendered app, against the sandbox. One small component
 * records what the hook answers on each render, the other puts its handler behind a button. Both
 * tests wait until the onboarding flows are loaded, because the hook's answer depends on them.
 */
import { Button } from '@frontend/design-system-ui-kit-mobile';
import { kycFlowLoadedSelector } from '@frontend/onboarding-mobile';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderApp } from '../../../../../testing/renderApp';
import { runSandbox } from '../../../../../testing/runSandbox';
import { getCurrentRoute, navigationRef } from '../../../../base/navigation/navigationRef';
import { futuresPositions, toPositionMap } from '../../../../markets/futures';
import { useOrderEntryPrerequisiteBinder } from './useOrderEntryPrerequisiteBinder';

const sandbox = runSandbox();

/**
 * Called on each render of the probe, so its last call holds the current answer.
 */
const isSentAway = jest.fn();

function Probe() {
  isSentAway(useOrderEntryPrerequisiteBinder().willRemediate({ assetName: 'BTC' }));
  return null;
}

test('until the account is known, nobody is sent away to close positions', async () => {
  const { store } = await renderApp(Probe, { customer: 'demo@vorlan.test' });
  await waitFor(() => expect(kycFlowLoadedSelector(store.getState())).toBe(true));
  // Only a held position makes the Pro check matter: without one, the answer would be the same for
  // any kind of account.
  const position = { instrument: 'PF_XBTUSD', type: 'buy', size: 1, entryPrice: 1, margin: 1 };
  act(() =>
    futuresPositions.updatePositions(
      toPositionMap([{ ...position, maxFixedLeverage: 5 } as never]),
    ),
  );
  await waitFor(() => expect(isSentAway).toHaveBeenLastCalledWith(false));
  // The positions live in a store outside React, which outlasts the rendered app, so they are
  // emptied for the tests that follow.
  futuresPositions.updatePositions(undefined);
});

function Entry() {
  const handle = useOrderEntryPrerequisiteBinder().bindHandlePrerequisites({ assetName: 'BTC' });
  // `proceed` does nothing here, so a change of route can only come from the remedy.
  return <Button onPress={() => handle(true, () => {})} text="Open a position" />;
}

test.each([
  ['mifidDerivatives', 'valmere_mifid_derivatives'],
  ['ukDerivatives', 'uk_derivatives_individual'],
] as const)(
  'with %s, a first position begins with the application',
  async (situation, flowName) => {
    const customer = 'demo@vorlan.test';
    // Set before the app renders, so that its first requests already meet the situation.
    await sandbox.situations({ [customer]: [situation] });
    const { store } = await renderApp(Entry, { customer, routes: { Onboarding: () => null } });
    await waitFor(() => expect(kycFlowLoadedSelector(store.getState())).toBe(true));
    fireEvent.click(screen.getByText('Open a position'));
    await waitFor(() => expect(getCurrentRoute()).toBe('Onboarding'));
    // The route alone would also fit ordinary onboarding; the flow's name shows that it is the
    // derivatives application.
    expect(navigationRef.current?.getCurrentRoute()?.params).toMatchObject({
      params: { flowName },
    });
  },
);
