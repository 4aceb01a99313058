module.exports = {
  preset: 'jest-expo/web',
  rootDir: '.',
  testEnvironment: '<rootDir>/testing/environment.js',
  setupFiles: ['<rootDir>/testing/setup.ts'],
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/'],
  // Most libraries ship modern modules, which only these few do not need rewritten.
  transformIgnorePatterns: ['/node_modules/(react|react-dom|scheduler|rxjs|typescript)/'],
};
