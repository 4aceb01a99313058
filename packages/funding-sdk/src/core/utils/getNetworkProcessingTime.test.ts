/*
 * Checks that minute counts are spelled out in hours and minutes, while zero, wordy and absent
 * times pass through unchanged.
 */
import { getNetworkProcessingTime } from './getNetworkProcessingTime';

// Returns the row's text as it is, so only parsing and formatting are tested.
jest.mock('./networkInfo', () => ({
  getConfirmationTime: (network: { confirmation_time?: string }) => network.confirmation_time,
}));

test.each([
  ['~90 minutes', '~ 1 hour 30 minutes', 90],
  ['14 min', '14 minutes', 14],
  ['0 minutes', '0 minutes', 0],
  ['Near-instant', 'Near-instant', undefined],
  [undefined, undefined, undefined],
])('writes %s as %s', (confirmation_time, formatted, minutes) => {
  expect(getNetworkProcessingTime({ confirmation_time } as never, 'en-US')).toMatchObject({
    formattedNetworkProcessingTime: formatted,
    minutes,
  });
});
