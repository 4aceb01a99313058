// A rare failure must not end a run of some twenty minutes. What failed first is printed.
jest.retryTimes(1, { logErrorsBeforeRetry: true });
