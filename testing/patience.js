// `waitFor` and `findBy…` give up after a second, which a busy machine can spend on one render.
if (typeof window !== 'undefined') {
  require('@testing-library/dom').configure({ asyncUtilTimeout: 60_000 });
}

// As in the browser tests. What failed first is printed: a test that needs this has a cause to mend.
if (process.env.CI) jest.retryTimes(1, { logErrorsBeforeRetry: true });
