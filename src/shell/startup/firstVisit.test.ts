/*
 * Starts the modules on a device set to Canadian French and reads the store's first locale and
 * currency.
 */
import { localeSelector, quoteSelector } from '@frontend/app-core';
import { addLogSink } from '@frontend/logger';

jest.mock('@frontend/device-locale', () => ({
  getDeviceLocale: () => ({ languageTag: 'fr-CA', regionCode: 'CA', languageCode: 'fr' }),
}));

test('a first visitor finds the language and the currency of their device', () => {
  const warnings: string[] = [];
  addLogSink(({ level, message }) => level !== 'info' && warnings.push(message));
  // Loaded here and not at the top, so that the log sink already hears any warning.
  require('./modules');
  const state = require('../../base/store/store').store.getState();
  expect([localeSelector(state), quoteSelector(state)]).toEqual(['fr-CA', 'CAD']);
  expect(warnings).toEqual([]);
});
