import { moduleManager } from '@frontend/app-core';
import { renderHook } from '@testing-library/react';
import { openInAppBrowser } from './openInAppBrowser';
import { useOpenInAppBrowserWithTarsel, useOpenLegalWithTarsel } from './useLegalLinks';

const mockCustomer = { isTarsel: false, locale: 'en-US' };
jest.mock('@frontend/monorepo-user-account-legacy', () => ({
  useIsTarsel: () => mockCustomer.isTarsel,
}));
jest.mock('react-redux', () => ({
  useSelector: (select: (state: object) => unknown) => select({ appShared: mockCustomer }),
}));
jest.mock('./openInAppBrowser');

const opened = jest.fn();
moduleManager.configure({
  linking: {
    openSupport: {
      openLegal: () => opened('openLegal'),
      openLegalTarsel: (isGerman: boolean) => opened('openLegalTarsel', isGerman),
    },
  },
});
beforeEach(() => jest.clearAllMocks());

test.each([
  [false, 'de-DE', 'privacy', 'terms', ['openLegal']],
  [true, 'en-US', 'privacyTarsel', 'termsTarsel', ['openLegalTarsel', false]],
  [true, 'de-DE', 'privacyTarselDE', 'termsTarselDE', ['openLegalTarsel', true]],
])('in the Tarsel variant (%s), in %s', (isTarsel, locale, privacy, terms, legal) => {
  Object.assign(mockCustomer, { isTarsel, locale });
  const { openLegal } = renderHook(useOpenLegalWithTarsel).result.current;
  const { openPrivacy, openTerms } = renderHook(useOpenInAppBrowserWithTarsel).result.current;
  openPrivacy();
  openTerms();
  openLegal();
  expect(jest.mocked(openInAppBrowser).mock.calls).toEqual([[privacy], [terms]]);
  expect(opened.mock.calls).toEqual([legal]);
});
