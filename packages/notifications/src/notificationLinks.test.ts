const mockTap = { id: 'reset@1', url: 'vorlan://reset/1' };
jest.mock('./pushSystem', () => ({ pushSystem: { getLastTap: () => mockTap } }));

function readInNewRun(): string | undefined {
  jest.resetModules();
  return require('./notificationLinks').getInitialNotificationURL();
}

test('a notification that Android hands over again with the app is not followed again', () => {
  expect(readInNewRun()).toBe('vorlan://reset/1');
  expect(readInNewRun()).toBeUndefined();
  mockTap.id = 'reset@2';
  expect(readInNewRun()).toBe('vorlan://reset/1');
});
