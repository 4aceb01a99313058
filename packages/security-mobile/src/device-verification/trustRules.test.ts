/** @jest-environment node */
import type { DeviceTrustProcess } from '@frontend/zweb-internal-handlers';
import {
  getInitials,
  hasIdentityCheckFailed,
  hasOpenManualReview,
  readTrustOptions,
} from './trustRules';

// Factors of both tfa options are joined in their order, and their type 'other' becomes
// 'webauthn'. The second persona option, with its empty list, must not replace the first. No
// option is of type manual, hence the last false.
test('every factor counts as a passkey, and only the first list of owners', () => {
  const ubos = [{ id: 'u', name: 'Ada' }];
  expect(
    readTrustOptions([
      { type: 'tfa', factors: [{ id: 'a', type: 'other', description: 'Phone' }] },
      { type: 'persona', ubos },
      { type: 'tfa', factors: [{ id: 'b', type: 'other' }] },
      { type: 'persona', ubos: [] },
    ]),
  ).toEqual({
    trustedPasskeys: [
      { id: 'a', type: 'webauthn', description: 'Phone' },
      { id: 'b', type: 'webauthn' },
    ],
    ubos,
    canVerifyWithPersona: true,
    canVerifyManually: false,
  });
});

// An open review needs all three: this device, the manual type, and a status of initialized or
// ready. The last three rows break one condition each.
test.each<[string, string, DeviceTrustProcess['status'], boolean]>([
  ['here', 'manual', 'initialized', true],
  ['here', 'manual', 'ready', true],
  ['here', 'manual', 'failed', false],
  ['here', 'persona', 'ready', false],
  ['elsewhere', 'manual', 'ready', false],
])('a process %s, %s and %s is an open review: %s', (device_id, type, status, isOpen) => {
  const processes = [{ device_id, process_type: { type }, status }];
  expect(hasOpenManualReview({ current_device_id: 'here', processes })).toBe(isOpen);
});

// The two booleans are the answers before and after the backend must have heard of the check. They
// differ just for a failure beside an initialized check; a ready one rules out failure in either
// order.
test.each<[DeviceTrustProcess['status'][], boolean, boolean]>([
  [['failed'], true, true],
  [['failed', 'ready'], false, false],
  [['ready', 'failed'], false, false],
  [['failed', 'initialized'], false, true],
  [['initialized'], false, false],
])('identity checks that are %j have failed: at first %s, later %s', (statuses, ...hasFailed) => {
  const processes = statuses.map((status) => ({
    device_id: 'here',
    process_type: { type: 'persona' },
    status,
  }));
  const list = { current_device_id: 'here', processes };
  // False comes first, to match the order of the columns.
  expect([false, true].map((isHeardOf) => hasIdentityCheckFailed(list, isHeardOf))).toEqual(
    hasFailed,
  );
});

// The first name splits into '', 'ada', 'b.', 'king' and ''. Dropping the empty parts before
// taking two is what gives 'AB', and what leaves nothing of a blank name.
test('initials are those of the first two words', () => {
  expect(['  ada  b. king ', 'ada', ' '].map(getInitials)).toEqual(['AB', 'A', '']);
});
