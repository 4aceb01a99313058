import * as portfolio from '@frontend/portfolio-sdk';
import { renderHook } from '@testing-library/react';
import { trackingPlan } from './trackingPlan';
import { useMarTechEvents } from './useMarTechEvents';
import { useSendQualifiedNTUEvent } from './useSendQualifiedNTUEvent';

jest.mock('@frontend/portfolio-sdk', () => ({
  calcTotalFees: jest.requireActual('@frontend/portfolio-sdk').calcTotalFees,
  useGetPortfolioTransactionsV2: jest.fn(),
}));

const qualifiedNTU = jest.fn();
Object.assign(trackingPlan, { qualifiedNTU });

function setFees(...amounts: string[]) {
  const transactions = amounts.map((amount) => ({
    status: 'completed',
    spend: { quoted_fee: { amount } },
  }));
  jest
    .mocked(portfolio.useGetPortfolioTransactionsV2)
    .mockReturnValue({ data: { transactions }, refetch: jest.fn() } as never);
}

beforeEach(() => qualifiedNTU.mockClear());

test.each([
  [['0.4', '0.6'], true, 0],
  [['1.01'], true, 1],
  [['1.01'], false, 0],
  [[], true, 0],
])('fees of %j, enabled %s: %s events', (fees, enabled, count) => {
  setFees(...fees);
  const onDone = jest.fn();
  renderHook(() => useSendQualifiedNTUEvent({ enabled, platform: 'ios', onDone }));
  expect(qualifiedNTU).toHaveBeenCalledTimes(count);
  expect(onDone).toHaveBeenCalledTimes(count);
});

test('the caller may add to the event, but not change its value', () => {
  setFees('30');
  const onEventFired = jest.fn();
  const attributionProps = { version: 3, source: 'ad', af_revenue: 999 };
  renderHook(() =>
    useSendQualifiedNTUEvent({
      enabled: true,
      attributionProps,
      qntuThreshold: 20,
      onEventFired,
      platform: 'android',
      onDone: () => {},
    }),
  );
  expect(qualifiedNTU).toHaveBeenCalledWith(
    { version: 3, qntuThreshold: 20, source: 'ad', af_revenue: 1 },
    { appsFlyerEventName: 'qualified_ntu' },
  );
  expect(onEventFired).toHaveBeenCalledWith('qualifiedNTU');
});

test('a customer qualifies once, however often the app starts', () => {
  setFees('5');
  const options = { isCustomerKnown: true, platform: 'ios' } as const;
  const first = renderHook(() => useMarTechEvents(options));
  setFees('5', '6');
  first.rerender();
  first.unmount();
  renderHook(() => useMarTechEvents(options));
  expect(qualifiedNTU).toHaveBeenCalledTimes(1);
});
