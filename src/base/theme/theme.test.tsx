import { appReady, setSelectedTheme } from '@frontend/app-core';
import { useColorTheme, useShapeThemeRaw, useTextThemeRaw } from '@frontend/design-system-core';
import { clearMockedFlags, setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { setAccountSettings } from '@frontend/monorepo-user-account-legacy';
import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import {
  getStableBetaTestingFeatureFlagValue,
  overridesByUser,
  setBetaTestingOverride,
} from '../betaTesting/betaTestingStore';
import { store } from '../store/store';
import { ThemeWrapper } from './ThemeWrapper';

const settingsOf = (analytics_cookie: string) => ({
  account_id: analytics_cookie,
  analytics_cookie,
  access_flags: { tfa_funds_add: false, tfa_funds_withdraw: false },
});

const renderThemes = () =>
  renderHook(() => [useColorTheme(), useTextThemeRaw(), useShapeThemeRaw()], {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <ThemeWrapper>{children}</ThemeWrapper>
      </Provider>
    ),
  }).result;

const DARK_LEGACY = ['trade-dark', 'trade', 'trade'];
const LIGHT_REVAMP = ['trade-fe-light', 'trade-fe', 'trade-fe'];

afterEach(() => {
  clearMockedFlags();
  overridesByUser.reset();
});

test('the theme follows the choice of the customer, and the look follows the redesign', () => {
  store.dispatch(setSelectedTheme('dark'));
  expect(renderThemes().current).toEqual(DARK_LEGACY);
  setMockedFlags({ agenticUIRedesignEnabled: true });
  const themes = renderThemes();
  act(() => {
    store.dispatch(setSelectedTheme('light'));
  });
  expect(themes.current).toEqual(LIGHT_REVAMP);
});

test('a beta tester overrules the flag for themselves alone', () => {
  setMockedFlags({ agenticUIRedesignEnabled: true });
  store.dispatch(setSelectedTheme('dark'));
  store.dispatch(setAccountSettings(settingsOf('tester')));
  const themes = renderThemes();
  act(() => setBetaTestingOverride('agenticUIRedesignEnabled', 'disabled'));
  expect(themes.current).toEqual(DARK_LEGACY);
  act(() => {
    store.dispatch(setAccountSettings(settingsOf('other')));
  });
  expect(themes.current[0]).toBe('trade-fe-dark');
  act(() => {
    store.dispatch(setAccountSettings(settingsOf('tester')));
    setBetaTestingOverride('agenticUIRedesignEnabled', undefined);
  });
  expect(themes.current[0]).toBe('trade-fe-dark');
});

test('a feature keeps its value once the app is ready', () => {
  const read = (value?: boolean) => getStableBetaTestingFeatureFlagValue('aiHomeChanges', value);
  expect([read(undefined), read(false), read(true)]).toEqual([undefined, false, true]);
  store.dispatch(appReady());
  expect([read(false), read(undefined)]).toEqual([true, true]);
});
