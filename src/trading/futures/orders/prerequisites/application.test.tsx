import { Button } from '@frontend/design-system-ui-kit-mobile';
import { kycFlowLoadedSelector } from '@frontend/onboarding-mobile';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderApp } from '../../../../../testing/renderApp';
import { runSandbox } from '../../../../../testing/runSandbox';
import { getCurrentRoute, navigationRef } from '../../../../base/navigation/navigationRef';
import { useOrderEntryPrerequisiteBinder } from './useOrderEntryPrerequisiteBinder';

const sandbox = runSandbox();

function Entry() {
  const handle = useOrderEntryPrerequisiteBinder().bindHandlePrerequisites({ assetName: 'BTC' });
  return <Button onPress={() => handle(true, () => {})} text="Open a position" />;
}

test.each([
  ['mifidDerivatives', 'valmere_mifid_derivatives'],
  ['ukDerivatives', 'uk_derivatives_individual'],
] as const)(
  'with %s, a first position begins with the application',
  async (situation, flowName) => {
    const customer = 'demo@vorlan.test';
    await sandbox.situations({ [customer]: [situation] });
    const { store } = await renderApp(Entry, { customer, routes: { Onboarding: () => null } });
    await waitFor(() => expect(kycFlowLoadedSelector(store.getState())).toBe(true));
    fireEvent.click(screen.getByText('Open a position'));
    await waitFor(() => expect(getCurrentRoute()).toBe('Onboarding'));
    expect(navigationRef.current?.getCurrentRoute()?.params).toMatchObject({
      params: { flowName },
    });
  },
);
