/*
 * Reads language tags from a mocked `navigator.language`: scripts and extensions are skipped, "tw"
 * becomes "TW", and a missing region is null.
 */
import { getDeviceLocale } from './regionalSettings.web';

test.each([
  ['de-AT', 'de', 'AT'],
  ['fr', 'fr', null],
  ['zh-Hant-tw', 'zh', 'TW'],
  ['es-419', 'es', '419'],
  ['de-u-fw-mon', 'de', null],
  ['en-US@posix', 'en', 'US'],
])("a browser's %s is the language %s in the region %s", (tag, languageCode, regionCode) => {
  jest.spyOn(navigator, 'language', 'get').mockReturnValue(tag);
  expect(getDeviceLocale()).toEqual({ languageTag: tag, languageCode, regionCode });
});
