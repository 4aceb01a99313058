// `waitFor` and `findBy…` give up after a second, which a busy machine can spend on one render.
if (typeof window !== 'undefined') {
  const { configure, getConfig } = require('@testing-library/dom');
  const { getElementError: describePage } = getConfig();
  configure({
    asyncUtilTimeout: 60_000,
    // They look again at every change, and would print the whole page each time. Only the message of
    // the last error is read.
    getElementError(message, container) {
      if (!getConfig()._disableExpensiveErrorDiagnostics) return describePage(message, container);
      const error = new Error();
      error.name = 'TestingLibraryElementError';
      const get = () => describePage(message, container).message;
      return Object.defineProperty(error, 'message', { get, configurable: true });
    },
  });

  // React takes a stack trace with each element that it makes, up to a limit for each second. They
  // are a good part of a screen's test, and warnings name the components without them.
  Object.defineProperty(
    require('react').__CLIENT_INTERNALS_DO_NOT_USE_OR_WARN_USERS_THEY_CANNOT_UPGRADE,
    'recentlyCreatedOwnerStacks',
    { get: () => Number.POSITIVE_INFINITY, set: () => {} },
  );
}

// As in the browser tests. What failed first is printed: a test that needs this has a cause to mend.
if (process.env.CI) jest.retryTimes(1, { logErrorsBeforeRetry: true });
