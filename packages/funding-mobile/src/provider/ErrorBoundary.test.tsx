import { act, render, screen } from '@testing-library/react';
import { ErrorBoundary } from './ErrorBoundary';

const flow = { isBroken: true, reset: () => {} };

function FlowScreen() {
  if (flow.isBroken) throw new Error('broken');
  return 'The screen';
}

function Fallback({ error, reset }: { error?: unknown; reset: () => void }) {
  Object.assign(flow, { reset });
  return String(error);
}

test('hands a render failure to its owner, and shows the children again after a reset', () => {
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  const onError = jest.fn();
  render(
    <ErrorBoundary Fallback={Fallback} onError={onError}>
      <FlowScreen />
    </ErrorBoundary>,
  );
  screen.getByText('Error: broken');
  const errorInfo = { componentStack: expect.any(String) };
  expect(onError.mock.calls).toEqual([[{ error: new Error('broken'), errorInfo }]]);
  flow.isBroken = false;
  act(() => flow.reset());
  screen.getByText('The screen');
  logged.mockRestore();
});
