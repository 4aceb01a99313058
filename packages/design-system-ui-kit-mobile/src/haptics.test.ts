/** @jest-environment node */
import { selectionAsync, setHapticFeedbackEnabled, triggerHaptic } from './haptics';
import { playHaptic, playSelection } from './playHaptic';

jest.mock('./playHaptic', () => ({ playHaptic: jest.fn(), playSelection: jest.fn() }));

it('plays nothing while the customer has switched haptics off', async () => {
  const play = async () => {
    triggerHaptic(['impactLight', 'confirm']);
    await selectionAsync();
    return [playHaptic, playSelection].map((player) => jest.mocked(player).mock.calls.length);
  };
  setHapticFeedbackEnabled(false);
  expect(await play()).toEqual([0, 0]);
  setHapticFeedbackEnabled(true);
  triggerHaptic(['impactMedium', 'clockTick'], 0);
  expect(await play()).toEqual([1, 1]);
});
