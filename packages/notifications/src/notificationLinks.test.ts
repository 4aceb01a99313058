// Checks that the link of the launch tap can be read again after a restart of the scripts.
// Resetting the module registry drops the tap remembered by the first run.
jest.mock('./pushSystem', () => ({
  pushSystem: { getLastTap: () => ({ id: 'reset@1', url: 'vorlan://reset/1' }) },
}));

function readInNewRun(): string | undefined {
  jest.resetModules();
  return require('./notificationLinks').getInitialNotificationURL();
}

test('a notification still leads on where an update that can’t wait starts the scripts anew first', () => {
  expect(readInNewRun()).toBe('vorlan://reset/1');
  expect(readInNewRun()).toBe('vorlan://reset/1');
});
