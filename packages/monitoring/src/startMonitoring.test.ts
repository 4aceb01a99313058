/** @jest-environment node */
import { getLogger } from '@frontend/logger';
import {
  addRedactedLogSink,
  clearLocalReports,
  getConfig,
  getLocalReports,
  monitoring,
  setMonitoredCustomer,
  startMonitoring,
  updateConfig,
} from '.';

const mockService = {
  setUser: jest.fn(),
  setTags: jest.fn(),
  addBreadcrumb: jest.fn(),
  captureMessage: jest.fn(),
  captureException: jest.fn(),
};
const mockConnect = jest.fn(async (_options: object) => mockService);
jest.mock('./client/connectSentry', () => ({
  connectSentry: (options: object) => mockConnect(options),
}));

beforeEach(clearLocalReports);

test('settings merge, and the next customer inherits nothing of the last one', () => {
  startMonitoring({ config: { ignoredTransactions: ['a'] } });
  updateConfig({
    ignoredTransactions: ['b'],
    identification: { userId: 'U1', customData: { tier: 'gold' } },
  });
  expect(getConfig().ignoredTransactions).toEqual(['a', 'b']);
  getLogger('trade').error('Quote failed', { error: new Error('Too late') });
  setMonitoredCustomer({ sessionId: 'S2' });
  getLogger('trade').error('Quote failed');

  expect(getLocalReports()).toMatchObject([
    {
      user: { id: 'U1', tier: 'gold' },
      tags: { logger: 'trade', explicitUserId: 'U1' },
      exception: { values: [{ type: 'Error', value: 'Too late' }] },
      extra: { logMessage: 'Quote failed' },
    },
    { user: { id: 'S2' }, message: 'Quote failed' },
  ]);
  expect(getLocalReports()[1]?.user).not.toHaveProperty('tier');
});

test('the service hears of what was reported while its library loaded', async () => {
  startMonitoring({ dsn: 'https://key@monitoring.test/1' });
  monitoring.captureMessage('Early', { level: 'error' });
  await new Promise(setImmediate);
  monitoring.captureMessage('Late', { level: 'error' });

  expect(mockConnect).toHaveBeenCalledWith(expect.objectContaining({ tracesSampleRate: 1 }));
  expect(mockService.captureMessage.mock.calls.map(([message]) => message)).toEqual([
    'Early',
    'Late',
  ]);
  mockService.captureMessage.mockImplementation(() => {
    throw new Error('The service is broken');
  });
  expect(() => monitoring.captureMessage('Broken', {})).not.toThrow();
});

test('a log that people see shows no secret of an attached error', () => {
  const sink = jest.fn();
  const remove = addRedactedLogSink(sink);
  getLogger('auth').warn('Sign-in failed', {
    extra: {
      credentials: { user: 'ada', password: 'hunter2' },
      card: { cardNumber: '4111111111111111', security_code: '123', tfaCode: '456789' },
      url: '/a?access_token=T1',
      link: 'https://app.test/#/reset-password/K1',
    },
  });
  remove();
  expect(sink).toHaveBeenCalledWith(
    expect.objectContaining({
      message: 'Sign-in failed',
      extra: {
        credentials: { user: 'ada', password: '[redacted]' },
        card: { cardNumber: '[redacted]', security_code: '[redacted]', tfaCode: '[redacted]' },
        url: '/a?access_token=[redacted]',
        link: 'https://app.test/#/reset-password/[redacted]',
      },
    }),
  );
});
