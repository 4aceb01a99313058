import { screen } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';

const backend = runSandbox();

test('a closure that is refused without a reason leads to support', async () => {
  const body = { errors: [], result: { eligible: false, blockers: [] } };
  await backend.fault({ route: 'GET /account/closure/eligibility', body });
  await renderRoute('AccountClosure', {
    customer: 'demo',
    params: { screen: 'AccountClosureChecklistView', params: { reasons: [] } },
  });
  await screen.findByText('Contact support to settle it');
});
