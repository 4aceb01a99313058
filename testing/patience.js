// `waitFor` and `findBy…` give up after a second, which a busy machine can spend on one render. Whoever runs
// a single file is waiting for its answer.
const patience = process.env.RUNS_SINGLE_FILE ? 20_000 : 60_000;

if (typeof window !== 'undefined') {
  const { configure, getConfig } = require('@testing-library/dom');
  const { getElementError: describeElement } = getConfig();

  /** With what the page shows, in place of its tags and the roles of all that it has. */
  function describeMissing(message, container) {
    const { describePage } = require('./describePage');
    const [whatIsMissing] = message.split(/\n+Here are the (?:accessible|available) roles:/);
    const page = describePage(container.body ?? container);
    // `waitFor` asks once more, with the message that it had from here.
    return whatIsMissing.includes(page) ? whatIsMissing : `${whatIsMissing}\n\n${page}`;
  }

  configure({
    asyncUtilTimeout: patience,
    getElementError(message, container) {
      // One of several that were found, which only its tags and attributes tell apart.
      if (message === null) return describeElement(message, container);
      const error = new Error();
      error.name = 'TestingLibraryElementError';
      // They look again at every change, and only the message of the last error is read.
      const isLookingAgain = getConfig()._disableExpensiveErrorDiagnostics;
      const get = () => describeMissing(message, container);
      const described = isLookingAgain ? { get } : { value: get() };
      return Object.defineProperty(error, 'message', { ...described, configurable: true });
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
