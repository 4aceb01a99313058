import { fireEvent, screen } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';

const { situations } = runSandbox();
const customer = 'demo@vorlan.test';

test.each([
  ['unverified', ['Review'], 'Tell us about yourself'],
  ['tradingLocked', ['Review', 'Confirm conversion'], 'Contact support'],
] as const)('who may not trade gets no new price for it: %s', async (situation, buttons, end) => {
  await situations({ [customer]: [situation] });
  await renderRoute('DustSweep', { customer });
  for (const name of buttons)
    fireEvent.click(await screen.findByRole('button', { name, busy: false }));
  await screen.findByText(end);
});
