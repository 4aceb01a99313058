/*
 * Checks that the system's back button goes back if there is a page before, otherwise exits if the
 * flow isn't blocking, and otherwise does nothing.
 */
import { useBackPress } from '@frontend/hooks';
import { renderApp } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { FlowCollection } from './FlowCollection';

jest.mock('../../../hooks/src/useBackPress', () => ({ useBackPress: jest.fn() }));

runSandbox();

test.each([
  { isBlocking: true, hasPageBefore: false, calls: [] },
  { isBlocking: true, hasPageBefore: true, calls: ['back'] },
  { isBlocking: false, hasPageBefore: false, calls: ['exit'] },
])('the system’s back button does what the header offers (%j)', async (row) => {
  const calls: string[] = [];
  await renderApp(() => (
    <FlowCollection
      isBlocking={row.isBlocking}
      onBack={row.hasPageBefore ? () => calls.push('back') : undefined}
      onExit={() => calls.push('exit')}
      screen={undefined}
    >
      {null}
    </FlowCollection>
  ));
  // Calls the handler from the latest render by hand; true is expected even when nothing happens.
  expect(jest.mocked(useBackPress).mock.lastCall?.[0]()).toBe(true);
  expect(calls).toEqual(row.calls);
});
