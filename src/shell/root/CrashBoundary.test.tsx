/*
 * Checks that a crash of the first screen hides the splash screen, and that the retry button
 * renders the children anew.
 */
import { fireEvent, screen } from '@testing-library/react';
import { hide } from 'expo-splash-screen';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { CrashBoundary } from './CrashBoundary';

jest.mock('expo-splash-screen', () => ({ hide: jest.fn() }));

runSandbox();

test('a first screen that fails leaves a message in place of the splash screen', async () => {
  // React reports caught render errors on the console, which would clutter the test's output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const Fragile = jest.fn((): string => {
    throw new Error('Broken');
  });
  await renderApp(() => (
    <CrashBoundary>
      <Fragile />
    </CrashBoundary>
  ));
  expect(hide).toHaveBeenCalled();

  // Mended before the click, since the retry would otherwise throw again.
  Fragile.mockImplementation(() => 'Mended');
  fireEvent.click(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('Mended')).toBeTruthy();
});
