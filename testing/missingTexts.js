/**
 * Collects the messages logged as missing translations and fails the test, naming each once.
 */
const { addLogSink } = require('@frontend/logger');

const missing = [];

addLogSink(({ logger, message }) => {
  if (logger === 'missing-translations') missing.push(message);
});

afterEach(() => {
  if (missing.length > 0) throw new Error([...new Set(missing.splice(0))].join('\n'));
});
