import { useNetInfo } from '@react-native-community/netinfo';
import { act, render } from '@testing-library/react';
import { ConnectivityStatusIndicator, ConnectivityStatusProvider } from './index';
import { useIsAppActive } from './useIsAppActive';

jest.mock('@react-native-community/netinfo', () => ({ useNetInfo: jest.fn() }));
jest.mock('./useIsAppActive');
jest.mock('../texts', () => ({
  useTranslation: () => ({ t: (key: string) => key.split('.').at(-1) }),
}));

const NETWORKS = {
  unknown: { isConnected: null, isInternetReachable: null },
  joined: { isConnected: true, isInternetReachable: null },
  unreached: { isConnected: true, isInternetReachable: false },
  online: { isConnected: true, isInternetReachable: true },
};

type Step = [network: keyof typeof NETWORKS, app: 'active' | 'away', waitMs: number, shown: string];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each<[string, Step[]]>([
  [
    'waits after a start, and says for five seconds that the network is back',
    [
      ['unknown', 'active', 3999, ''],
      ['unknown', 'active', 1, 'offline'],
      ['joined', 'active', 0, 'connecting'],
      ['online', 'active', 4999, 'connected'],
      ['online', 'active', 1, ''],
    ],
  ],
  [
    'stays when the network drops again',
    [
      ['unknown', 'active', 4000, 'offline'],
      ['online', 'active', 3000, 'connected'],
      ['joined', 'active', 9000, 'connecting'],
    ],
  ],
  [
    'follows the network in the background, and stays through a return',
    [
      ['online', 'active', 4000, ''],
      ['unknown', 'away', 0, 'offline'],
      ['unknown', 'active', 3999, 'offline'],
      ['unknown', 'active', 1, 'offline'],
      ['unknown', 'active', 9000, 'offline'],
    ],
  ],
  [
    'says nothing of first answers that are late',
    [
      ['joined', 'active', 9000, ''],
      ['online', 'active', 1000, ''],
      ['joined', 'active', 0, 'connecting'],
    ],
  ],
  [
    'tells whoever starts without a way to the internet',
    [
      ['joined', 'active', 9000, ''],
      ['unreached', 'active', 1000, 'connecting'],
    ],
  ],
  [
    'never settles in an app that was left early',
    [
      ['unknown', 'active', 2000, ''],
      ['unknown', 'away', 9000, ''],
    ],
  ],
])('%s', (_, steps) => {
  const { container, rerender } = render(null);
  for (const [network, app, waitMs, shown] of steps) {
    jest.mocked<() => object>(useNetInfo).mockReturnValue(NETWORKS[network]);
    jest.mocked(useIsAppActive).mockReturnValue(app === 'active');
    rerender(
      <ConnectivityStatusProvider>
        <ConnectivityStatusIndicator />
      </ConnectivityStatusProvider>,
    );
    act(() => jest.advanceTimersByTime(waitMs));
    expect(container.textContent).toBe(shown);
  }
});
