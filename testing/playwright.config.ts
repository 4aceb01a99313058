import { resolve } from 'node:path';
import browserTests from '../playwright.config';

const setUps = [browserTests.globalSetup ?? []].flat();

/** The browser tests, with those of Jest that `runBeside.ts` names. */
export default {
  ...browserTests,
  testDir: '../e2e',
  outputDir: '../test-results',
  // Jest's two come on top: both kinds often wait, and no core is idle then.
  workers: '100%',
  globalSetup: [...setUps.map((file) => resolve(__dirname, '..', file)), './runBeside.ts'],
};
