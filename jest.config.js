// The workers inherit these. With a worker for each core, threads that compile or collect garbage are in
// their way. What is left lying about makes each collection slower: it's taken away sooner than by default.
// What is new is looked through less often, since each time copies all that is still in use.
process.execArgv.push(
  '--single-threaded-gc',
  '--no-concurrent-recompilation',
  '--heap-growing-percent=50',
  '--min-semi-space-size=64',
  '--max-semi-space-size=64',
);

// As does this, for `testing/patience.js`.
const namedTests = process.argv.filter((argument) => /\.test(\.[jt]sx?)?$/.test(argument));
if (namedTests.length === 1) process.env.RUNS_SINGLE_FILE = '1';

module.exports = {
  preset: 'jest-expo/web',
  rootDir: '.',
  // Names the cache's folder, which would otherwise be one for each checkout.
  id: 'vorlan',
  transform: {
    '\\.[jt]sx?$': ['<rootDir>/testing/transformer.js', { platform: 'web' }],
  },
  runtime: '<rootDir>/testing/runtime.js',
  testEnvironment: '<rootDir>/testing/environment.js',
  setupFiles: ['<rootDir>/testing/setup.ts'],
  // A limit for tests that hang. A busy machine alone can stall one for seconds.
  testTimeout: 180_000,
  setupFilesAfterEnv: [
    '<rootDir>/testing/patience.js',
    '<rootDir>/testing/missingTexts.js',
    '<rootDir>/testing/warnings.js',
  ],
  // A worker's heap grows with every file, and a large one is slow to end.
  workerIdleMemoryLimit: '1GB',
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/'],
  // It offers itself to imports only, and Jest asks as "require" does.
  moduleNameMapper: { '^remend$': '<rootDir>/node_modules/remend/dist/index.js' },
  // Most libraries ship modern modules, which only these few do not need rewritten.
  transformIgnorePatterns: ['/node_modules/(react|react-dom|scheduler|rxjs|typescript)/'],
};
