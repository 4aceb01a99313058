import { resolve } from 'node:path';
import browserTests from '../playwright.config';

const setUps = [browserTests.globalSetup ?? []].flat();

/** The browser tests, with those of Jest that `runBeside.ts` names. */
export default {
  ...browserTests,
  testDir: '../e2e',
  outputDir: '../test-results',
  // As `secondTry.js` gives Jest's.
  retries: 1,
  reporter: [['list'], ['./closingList.ts']],
  globalSetup: [...setUps.map((file) => resolve(__dirname, '..', file)), './runBeside.ts'],
};
