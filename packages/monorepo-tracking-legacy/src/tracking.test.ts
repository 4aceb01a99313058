import { StateObservable } from 'redux-observable';
import { BehaviorSubject, EMPTY } from 'rxjs';
import {
  clearLocalEvents,
  createDefaultEventProps,
  createTrackingEffect,
  createTrackingPlanClient,
  getLocalEvents,
  initialAnalyticsClient,
  normalizeLanguageCode,
  setLocale,
  trackingPlan,
} from '.';

beforeEach(clearLocalEvents);

test.each([
  ['en_us', 'en-US'],
  ['EN-gb', 'en-GB'],
  ['de', 'de'],
  ['DE', 'DE'],
  ['zh_Hant_TW', 'zh-HANT_TW'],
  ['', undefined],
])('language %j is counted as %j', (code, normalized) => {
  expect(normalizeLanguageCode(code)).toBe(normalized);
});

test('attribution survives damaged cookies one by one', () => {
  const cookies: Record<string, string> = {
    _gcl_aw: 'GCL.170.abc',
    utm_parameters: '%7Bnot json',
    landing_page: '%2Fbuy',
    mpid: 'M1',
  };
  const props = createDefaultEventProps({ getCookie: (name) => cookies[name] });
  expect(props.signInCompleted()).toEqual({ gclid: 'abc', landingPage: '/buy', mpid: 'M1' });
  cookies._gcl_aw = 'GCL.170';
  cookies.landing_page = '%';
  expect(props.pageViewed()).toEqual({ mpid: 'M1' });
});

test('an event goes out with what the app knows, under its new name, without secrets', () => {
  setLocale('de_de');
  const plan = createTrackingPlanClient();
  plan.updateConfig({ remapEventNames: { externalLinkClicked: 'Link Opened' } });
  plan.externalLinkClicked({ externalUrl: 'https://vorlan.test/reset?token=T1&lang=de' });
  trackingPlan.numberFormatChanged();

  expect(getLocalEvents()).toMatchObject([
    {
      name: 'Link Opened',
      properties: {
        authenticated: false,
        language: 'de-DE',
        externalUrl: 'https://vorlan.test/reset?token=[redacted]&lang=de',
      },
    },
    { name: 'numberFormatChanged' },
  ]);
});

test('a failing service never reaches the screen that sends the event', async () => {
  const cyclic: Record<string, unknown> = { amount: 1n };
  cyclic.self = cyclic;
  await expect(trackingPlan.vendorEventEmitted(cyclic)).resolves.toBeUndefined();
});

test('pages and identities stay on the device under names of their own', async () => {
  await initialAnalyticsClient.page('Trade', 'Review', { step: 2 });
  await initialAnalyticsClient.identify('U1', { vip: true });
  expect(getLocalEvents()).toEqual([
    { name: 'Page Viewed', properties: { step: 2 } },
    { name: 'Identify', properties: { vip: true } },
  ]);
});

test('events follow the theme and the session of the store', () => {
  const states = new BehaviorSubject({ theme: 'dark', isAuthenticated: true });
  const effect = createTrackingEffect<typeof states.value>({
    theme: (state) => state.theme,
    isAuthenticated: (state) => state.isAuthenticated,
  });
  effect(EMPTY, new StateObservable(states, states.value)).subscribe();
  trackingPlan.numberFormatChanged();
  expect(getLocalEvents()[0]?.properties).toMatchObject({ appTheme: 'dark', authenticated: true });
});

test('a plan takes only declared events, and looking at it sends none', async () => {
  const plan = await Promise.resolve(createTrackingPlanClient());
  JSON.stringify(plan);
  expect(getLocalEvents()).toEqual([]);

  // @ts-expect-error no such event
  void plan.elementClickd;
  // @ts-expect-error a property is missing
  await plan.appLanguageSwitched({ from: 'en' });
  expect(getLocalEvents()).toHaveLength(1);
});
