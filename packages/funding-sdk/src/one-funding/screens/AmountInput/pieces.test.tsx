/*
 * Renders the fee caption for several fee records and compares the resulting text. Each row gives
 * the mode, the fields that differ from the fixture and the expected wording. The contexts hold
 * only a few members and are cast to their full types, so a further hook in the caption may need
 * another member here.
 */
import { render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { buildMethod, services } from '../../../core/testing/fixtures';
import type { FundingMethodV0 } from '../../../core/types';
import {
  FundingSDKContext,
  type FundingSDKContextValue,
  type OneFundingInternal,
  OneFundingInternalContext,
} from '../../context';
import { FeeCaption } from './pieces';

/**
 * A bare span adds no text of its own, so textContent is exactly the caption.
 */
const Text = ({ children }: { children?: ReactNode }) => <span>{children}</span>;
const internal = { components: { Text } } as unknown as OneFundingInternal;
const sdk = {
  sdkTranslateFn: services.translateFn,
  sdkTranslateExists: services.translateExists,
  sdkPrivateStoreRef: { current: services, subscribe: () => () => undefined },
} as unknown as FundingSDKContextValue;

// The holiday rows show where the free wording ends: a discount of 3 covers a fee of 3, but not a
// fee of 5, nor a percentage, whose size depends on the amount. The first row has no fee and
// expects nothing at all.
test.each<['deposit' | 'withdraw', Partial<FundingMethodV0>, string]>([
  ['deposit', {}, ''],
  ['deposit', { fee: '3' }, 'A fee of $3 is taken from the amount'],
  [
    'deposit',
    { fee_percentage: '1.5', fee_min: '5', fee_max: '20' },
    'A fee of 1.50% ($5 minimum, $20 maximum) is taken from the amount',
  ],
  [
    'deposit',
    { fee: '3', modifiers: [{ type: 'fee_holiday', discount: '3' }] },
    'First deposit free',
  ],
  [
    'deposit',
    { fee: '5', modifiers: [{ type: 'fee_holiday', discount: '3' }] },
    'A fee of $5 is taken from the amount',
  ],
  [
    'deposit',
    { fee_percentage: '1.5', modifiers: [{ type: 'fee_holiday', discount: '3' }] },
    'A fee of 1.50% is taken from the amount',
  ],
  ['withdraw', { asset: 'BTC', fee: '0.0001' }, 'A fee of 0.0001 BTC is added'],
])('under the amount of a %s by %j stands "%s"', (mode, record, expected) => {
  const { container } = render(
    <FundingSDKContext value={sdk}>
      <OneFundingInternalContext value={internal}>
        <FeeCaption sdkMethod={buildMethod(record, { mode })} />
      </OneFundingInternalContext>
    </FundingSDKContext>,
  );
  expect(container.textContent).toBe(expected);
});
