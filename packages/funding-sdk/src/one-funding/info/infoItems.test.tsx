/*
 * Checks the info rows as a reader would see them, each as a line of label and value. A method
 * comes from the fixtures, its fees and limits from the SDK's own calculators, and the rows from
 * `getSDKGroupedInfoItemsByMode`. Values that are elements are rendered inside two contexts with a
 * minimal kit, so that their text can be compared as well.
 */
import { render } from '@testing-library/react';
import type { ReactNode } from 'react';
import type { FundingSDKInfoItemGroupingMode } from '../../core/constants';
import { buildMethod, services } from '../../core/testing/fixtures';
import type {
  FundingMethodV0,
  FundingSDKAsset,
  FundingSDKInfoItem,
  FundingSDKInfoValue,
  FundingSDKMethod,
} from '../../core/types';
import { calculateFundingLimits, calculateStaticFees } from '../../core/utils';
import {
  FundingSDKContext,
  type FundingSDKContextValue,
  type OneFundingInternal,
  OneFundingInternalContext,
} from '../context';
import { getSDKGroupedInfoItemsByMode, type InfoItemsSource } from './groupedInfoItemsByMode';
import { VirtualAccountText } from './VirtualAccountText';

/**
 * Drops its props, so layout, tone and text type leave no trace in the compared text.
 */
const Box = ({ children }: { children?: ReactNode }) => <span>{children}</span>;
/**
 * Marks a struck-out amount with tildes, because text content alone would not tell it from an
 * ordinary one.
 */
const CurrencyValue = (props: { formattedValue: string; textDecorationLine?: string }) =>
  props.textDecorationLine ? `~${props.formattedValue}~` : props.formattedValue;
/**
 * Only what the rendered components read. The empty config selects the preset with a currency sign
 * and not the one with a code.
 */
const internal = {
  components: { Layout: Box, Text: Box, CurrencyValue },
  config: {},
  hooks: { useNavigateToExitPoint: () => jest.fn() },
} as unknown as OneFundingInternal;
const sdk = {
  sdkConfig: services.sdkConfig,
  sdkPrivateStoreRef: { current: services, subscribe: () => () => undefined },
} as unknown as FundingSDKContextValue;

/**
 * Text content joins neighbours without a space, which is why an expected line can read "0.00First
 * deposit free".
 */
const draw = (node: ReactNode) =>
  render(
    <FundingSDKContext value={sdk}>
      <OneFundingInternalContext value={internal}>{node}</OneFundingInternalContext>
    </FundingSDKContext>,
  ).container.textContent;

function read(value: FundingSDKInfoValue | undefined) {
  // A plain string passes through, and so does undefined, which a line then spells out as the
  // word.
  if (typeof value !== 'object') return value;
  if ('jsxNode' in value) return draw(value.jsxNode);
  return 'fullText' in value ? value.fullText : 'text' in value && value.text;
}

const toLine = ({ label, value }: FundingSDKInfoItem) => `${label}: ${read(value)}`;

/**
 * The given source comes last, so a test can override any of the shared services. The result is
 * undefined when the mode gives no group.
 */
const groupOf = (
  mode: FundingSDKInfoItemGroupingMode,
  selectedSDKMethod: FundingSDKMethod,
  source?: Partial<InfoItemsSource>,
) => getSDKGroupedInfoItemsByMode(mode, { ...services, selectedSDKMethod, ...source })[0];

/**
 * Runs the real fee calculation for the amount, and marks it as loaded.
 */
function withFees(method: FundingSDKMethod, amount: string): FundingSDKMethod {
  const data = calculateStaticFees(amount, {
    ...method,
    methodModel: method.models.method,
    fundingDecimals: method.models.assetInfo.fundingDecimals,
  });
  return { ...method, calculatedFees: { data, isLoading: false } };
}

describe('a confirmation', () => {
  const bitcoin = () =>
    buildMethod({ name: 'Bitcoin', asset: 'BTC', fee: '0.0001' }, { mode: 'withdraw' });
  // Takes the recipient, fee and total rows. They are the last three only because these methods
  // have no `calculatedFeesFx`, which would add a balance row after them.
  const amountsOf = (method: FundingSDKMethod, source?: Partial<InfoItemsSource>) =>
    groupOf('WithdrawalConfirmationOverviewOneFunding', method, source)
      ?.items.slice(-3)
      .map(toLine);

  test('shows another asset only once it has the rate', () => {
    const method = withFees(bitcoin(), '0.5');
    // The wish for USD alone changes nothing: without a rate the amounts stay in BTC.
    expect(amountsOf(method, { assetToShow: 'USD' })).toEqual([
      'Recipient receives: 0.5 BTC',
      'Fee: 0.0001 BTC',
      'Total: 0.5001 BTC',
    ]);
    // At 60,000 the 0.5 BTC becomes $30,000.00 and the fee of 0.0001 becomes $6.00, which together
    // make $30,006.00.
    expect(amountsOf(method, { assetToShow: 'USD', rateInAssetToShow: 60_000 })).toEqual([
      'Recipient receives: $30,000.00',
      'Fee: $6.00',
      'Total: $30,006.00',
    ]);
  });

  test('does not call a fee free that is not known', () => {
    // The fees were never calculated here, so the row has no value even though free fees are
    // enabled.
    expect(amountsOf(bitcoin(), { isFreeFeeEnabled: true })?.[1]).toBe('Fee: undefined');
  });

  // On $100, 1.5% is $1.50; 1% is $1, raised to the minimum of $5; 9% is $9, cut to the maximum of
  // $5. A bound is named in the label only when it has decided the fee. The holiday discount of 3
  // covers a fee of 3 whole, but leaves $2 of a fee of 5.
  test.each<[Partial<FundingMethodV0>, boolean, string]>([
    [{}, false, 'Fee: $0.00'],
    [{}, true, 'Fee: Free'],
    [{ fee_percentage: '1.5' }, true, 'Fee (1.50%): $1.50'],
    [{ fee_percentage: '1', fee_min: '5' }, true, 'Fee ($5 minimum): $5.00'],
    [{ fee_percentage: '9', fee_max: '5' }, true, 'Fee ($5 maximum): $5.00'],
    [
      { fee: '3', modifiers: [{ type: 'fee_holiday', discount: '3' }] },
      true,
      'Fee: ~3.00~0.00First deposit free',
    ],
    [{ fee: '5', modifiers: [{ type: 'fee_holiday', discount: '3' }] }, true, 'Fee: $2.00'],
  ])('of $100 by %j', (record, isFreeFeeEnabled, expected) => {
    expect(amountsOf(withFees(buildMethod(record), '100'), { isFreeFeeEnabled })?.[1]).toBe(
      expected,
    );
  });
});

test('a withdrawal leads from the balance to what is available now, and names the limit', () => {
  // The balance of 900 is above the daily limit of 300, so the two available amounts differ and
  // the row for the amount available now has to appear.
  const sdkMethod = buildMethod({ limits: { minimum: '20' } }, { mode: 'withdraw' });
  const data = calculateFundingLimits({
    sdkMethod,
    limits: { daily: '300', limit: { balance: '900', limit: '300' } },
    userInputs: {},
  });
  // Taken from the calculated limits, so that the amounts and the reason for the cap belong
  // together.
  const withdrawal = {
    availableToWithdraw: data.maxAmountWithoutLimits,
    availableNow: data.maxAmount,
    diffReason: data.maxAmountCapReason,
  };
  const hold = { amount: '0.1', amountInUSD: '0.1', expires: '2030-01-01T00:00:00Z' };
  const items =
    groupOf(
      'WithdrawalInitial',
      { ...sdkMethod, withdrawal, calculatedLimits: { data, isLoading: false } },
      {
        selectedSDKAsset: { asset: 'USD', totalBalance: '1000' } as FundingSDKAsset,
        holds: { details: [hold, { ...hold, amount: '0.2' }] },
      },
    )?.items ?? [];

  expect(items.map(toLine)).toEqual([
    'Total balance: $1,000.00',
    'Available to withdraw: $900.00',
    'Withdrawal holds: $0.30',
    'Available now: $300.00',
  ]);
  expect(items[3]?.secondaryLabel).toBe('Remaining daily limit');
  // Gathers the children in the order of their parents. The minimum comes after the holds, which
  // shows that it hangs under the last row and not under the amount available to withdraw.
  expect(items.flatMap(({ children }) => children?.[0]?.items.map(toLine) ?? [])).toEqual([
    'Hold 1: $0.10',
    'Hold 2: $0.20',
    'Minimum withdrawal: $20.00',
  ]);
});

describe('a bank deposit', () => {
  // The flags are false unless a test sets them, so each test names just those it depends on.
  const deposit = (
    info: Partial<FundingSDKMethod['flowSpecificInfo']['StandardFiatDeposit']>,
  ): FundingSDKMethod => ({
    ...buildMethod({
      fee: '2',
      fee_percentage: '1.5',
      fee_min: '3',
      fee_max: '20',
      information: [{ iban: 'DE89370400440532013000', reference: 'AA12' }],
    }),
    flowSpecificInfo: {
      StandardFiatDeposit: {
        isReferenceRequired: false,
        supportsVirtualAccounts: false,
        isOpenPaydMethod: false,
        ...info,
      },
    },
  });

  test('has details to copy, the reference first', () => {
    const group = groupOf('DepositBankDetails', deposit({ isReferenceRequired: true }));
    // The copied text has each label above its value and a blank line between entries. The IBAN is
    // copied without spaces, though the screen shows it in groups of four.
    expect(group?.copy?.value).toBe('Reference\nAA12\n\nIBAN\nDE89370400440532013000');
    expect(group?.items).toMatchObject([
      { value: { required: true } },
      { secondaryLabel: 'DE89 3704 0044 0532 0130 00' },
    ]);
  });

  test('writes its fee out', () => {
    // The fee is the sole row, since rows without a value for the processing time or a limit are
    // dropped.
    expect(groupOf('DepositDetails', deposit({}))?.items.map(toLine)).toEqual([
      'Fee: $2.00 + 1.5% (at least $3.00, at most $20.00)',
    ]);
  });

  test('has notes only for an OpenPayd account', () => {
    // Draws both notes side by side, so that the blank line between them can be checked too.
    const notesOf = (sdkMethod: FundingSDKMethod) =>
      draw([
        <VirtualAccountText.NoReferenceRequired key="reference" sdkMethod={sdkMethod} />,
        <VirtualAccountText.RailSpecificInfo key="rail" sdkMethod={sdkMethod} withLineSeparator />,
      ]);
    // Support for virtual accounts and the SEPA flag are not enough without the OpenPayd flag.
    expect(notesOf(deposit({ supportsVirtualAccounts: true, isSepa: true }))).toBe('');
    expect(
      notesOf(deposit({ supportsVirtualAccounts: true, isOpenPaydMethod: true, isSepa: true })),
    ).toMatch(/no reference\.\n\nSend USD by SEPA/);
  });
});
