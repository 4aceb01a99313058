import { connectLaunchDarkly } from './connectLaunchDarkly';
import { createFlagClient } from './flagClient';

let mockCuts = 1;
jest.mock('@launchdarkly/react-native-client-sdk', () => {
  mockCuts -= 1;
  if (mockCuts >= 0) throw new Error('The connection was cut');
  return {
    AutoEnvAttributes: {},
    ReactNativeLDClient: class {
      on = () => {};
      identify = async () => {};
      allFlags = () => ({ isFast: true });
    },
  };
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const customer = { key: 'U1', kind: 'user' as const };

test('nobody waits for a service that is late, which then learns who is there', async () => {
  const client = createFlagClient('late');
  const identify = jest.fn(async () => {});
  client.connect(new Promise((arrive) => setTimeout(arrive, 20_000, { identify })));
  const identifying = client.identify(customer);
  await jest.advanceTimersByTimeAsync(10_000);
  await identifying;
  await jest.advanceTimersByTimeAsync(10_000);
  expect(identify.mock.calls).toEqual([[customer]]);
});

test('the service’s library is asked for again after a cut connection', async () => {
  const deliver = jest.fn();
  const connecting = connectLaunchDarkly('key', deliver);
  await jest.advanceTimersByTimeAsync(5000);
  await (await connecting).identify(customer);
  expect(deliver).toHaveBeenCalledWith({ isFast: true });
});
