/** @jest-environment node */
import { getUnifiedLDUserContextAttributes } from './flagUserContext';

const app = { app: 'vorlan-consumer', appSemVer: '3.61.0', appBuild: '1' };
const settings = {
  account_id: 'A',
  analytics_cookie: 'cookie',
  access_flags: { tfa_funds_add: false, tfa_funds_withdraw: false },
};

/**
 * The given profile is spread last, so a row can override a default, even with undefined.
 */
const accountOf = (profile: object) =>
  getUnifiedLDUserContextAttributes({
    ...app,
    accountSettings: { ...settings, country: 'US', vorlan_labs_eligible: true },
    accountProfile: { tier: 3, tier_bucket: 'intermediate', created_time: 1, ...profile },
  })['[unified]account'];

// Both sources name a country and the profile's 'DE' wins over 'US'; a vorlan_labs found in the
// profile comes out as null.
test('the profile counts before the settings, except for what only the settings may say', () => {
  expect(accountOf({ country: 'DE', vorlan_labs: true })).toMatchObject({
    address: { country: 'DE', city: null },
    tier: 3,
    vorlan_labs: null,
    vorlan_labs_eligible: true,
  });
});

// Creation times are seconds since 1970, as a number or as text, and come out as ISO instants; 0
// counts as unknown, not as 1970.
test.each([
  [1_706_702_400, '2024-01-31T12:00:00.000Z'],
  ['1706702400', '2024-01-31T12:00:00.000Z'],
  [0, null],
  [undefined, null],
])('an account created at %j', (created_time, instant) => {
  expect(accountOf({ created_time }).created_time).toBe(instant);
});
