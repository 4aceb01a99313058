/** @jest-environment node */
import { getMarketDayStartUnixTime, getMarketStatus } from './marketHours';

test.each([
  [0, '2026-07-10T15:00Z', '2026-07-10T04:00Z'],
  [0, '2026-01-10T02:00Z', '2026-01-09T05:00Z'],
  [5, '2026-03-11T15:00Z', '2026-03-06T05:00Z'],
])('%d days before %s, the market day began at %s', (days, moment, start) => {
  expect(getMarketDayStartUnixTime(days, new Date(moment))).toBe(Date.parse(start) / 1000);
});

test.each([
  [5, { currentStatus: 'closed', nextStatus: 'open', nextStatusStart: 10 }],
  [10, { currentStatus: 'open', nextStatus: 'closed', nextStatusStart: 20 }],
  [20, { currentStatus: 'closed', nextStatus: 'open', nextStatusStart: 30 }],
  [35, { currentStatus: 'open' }],
  [40, {}],
])('gaps between windows count as closed (at %d)', (now, status) => {
  const windows = [10, 30].map((from) => ({ status: 'open', from, to: from + 10 }));
  expect(getMarketStatus(windows, now * 1000)).toEqual(status);
});
