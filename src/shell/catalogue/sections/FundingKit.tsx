/*
 * Shows the funding kit's amount screen, method list, detail rows, address scanner, limits and
 * fields with made-up data. A fixed store and a query client with its queries disabled surround
 * the examples, so components that read either find a provider without any request being made by
 * default. The amount screen and the scanner keep their own state, while the section holds the
 * countdown's end and the two field choices. Actions that lead nowhere in a catalogue share one
 * empty handler.
 */
import { Bank, Clock, Warning } from '@frontend/design-system-icons';
import { Button, Layout } from '@frontend/design-system-ui-kit-mobile';
import * as Kit from '@frontend/funding-mobile/ui-kit';
import type {
  FundingSDKGroupedInfoItems,
  FundingSDKListItem,
  QRCodeScannerHandle,
} from '@frontend/funding-sdk';
import { configureStore } from '@reduxjs/toolkit';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { Provider } from 'react-redux';
import { Example } from '../Example';
import { PhoneFrame } from '../PhoneFrame';

/** Amounts ask for their asset's record, and the catalogue has no backend. */
const offline = new QueryClient({ defaultOptions: { queries: { enabled: false } } });

/** A screen's foot asks whose customer this is. */
const visitor = configureStore({
  // The reducer ignores actions and returns the state it was given, so the store keeps these empty
  // slices for good. The default value supplies them on the first call, when the state is
  // undefined.
  reducer: (state = { auth: {}, authenticationEncrypted: {}, userAccount: {} }) => state,
});

/**
 * One shared function also keeps its identity between renders.
 */
const nothing = () => undefined;
/**
 * Created once at module level, because a component made during render would be a new type each
 * time and React would remount it, losing its state.
 */
const Keyboard = Kit.getAmountJumboInputKeyboard({ onRefused: nothing });

/**
 * Shared by the amount input, the keyboard and the currency value, so they agree on the asset and
 * its decimals.
 */
const DOLLAR = { asset: 'USD', decimals: 4, display_decimals: 2, fundingDecimals: 2, isFiat: true };
const ADDRESS = 'bc1qv0rlan5x8w2k7m3t9e4d6f0g2h8j5n7p3s9u4z';

/**
 * Fills in the type and data that a list item must have, so the entries below describe appearance
 * alone. Both come after the spread, and the parameter type bars callers from passing them.
 */
const row = (look: Omit<FundingSDKListItem, 'data' | 'type'>): FundingSDKListItem => ({
  ...look,
  type: 'ManualTransferMethods',
  data: { sdkMethods: [] },
});

/**
 * Each row shows a different mix: tags with a recommendation, a logo with a value, a selected
 * asset, and a disabled entry that still has its chevron.
 */
const methods = [
  row({
    itemTitle: 'Bank transfer',
    itemDescription: 'From an account in your name',
    itemIcon: { type: 'Bank' },
    itemTags: ['1 to 3 days', { text: 'Free', tone: 'positive' }],
    topItemTags: [{ text: 'Recommended', tone: 'brand' }],
    showRightChevron: true,
  }),
  row({ itemTitle: 'Pix', itemIcon: { type: 'VDSLogo', logo: Kit.Pix }, itemValue: 'R$0.00' }),
  row({ itemTitle: 'Cold wallet', itemIcon: { type: 'Asset', asset: 'BTC' }, selected: true }),
  row({
    itemTitle: 'PayPal',
    itemIcon: { type: 'PayPal' },
    showRightChevron: true,
    disabled: true,
  }),
];

/**
 * The end of the countdown comes in as an argument instead of being computed here, since this runs
 * on each render and would otherwise push the end forward. The reference shows how display and
 * copied text can differ: “AA12 N84G” is shown in groups, “AA12N84G” is copied without the space.
 * The group's own copy value holds two lines, split by the line break.
 */
const details = (inTwoDays: Date): FundingSDKGroupedInfoItems => [
  {
    groupTitle: '',
    items: [
      { label: 'Amount', value: '0.025 BTC', secondaryValue: '$2,400.50' },
      { label: 'Fee', value: { text: 'Free', tone: 'positive' }, description: 'We pay it.' },
      { label: 'Hold 1', secondaryLabel: { countdownTill: inTwoDays }, value: '$500.00' },
      { label: 'To', value: ADDRESS, separatorAfter: true },
      { label: 'Limits', value: '$9,500.00', children: [{ groupTitle: '', items: [] }] },
      { label: 'Total', isLoading: true },
    ],
  },
  {
    groupTitle: '',
    copy: { label: 'Our bank details', value: 'IBAN\nDE89370400440532013000' },
    items: [
      {
        label: 'IBAN',
        secondaryLabel: Kit.formatIBAN('DE89370400440532013000'),
        value: { text: '', copyText: 'DE89370400440532013000' },
      },
      { label: 'Reference', value: { text: 'AA12 N84G', copyText: 'AA12N84G', required: true } },
    ],
    postNote: { type: 'Notification', tone: 'warning', icon: Warning, body: 'Add the reference.' },
  },
];

/**
 * A withdrawal screen with the amount in the middle and the payment method, quick amounts and
 * keyboard at the bottom.
 */
function AmountScreen() {
  // The amount is kept as text, which can hold half-typed input such as “2.” that a number would
  // lose.
  const [amount, setAmount] = useState('250');
  // Input and keyboard receive the same value, asset and setter, so typing on one shows in the
  // other. Quick amounts call that setter too.
  const field = { value: amount, assetInfo: DOLLAR, onChange: setAmount };
  // Selection compares text exactly: “250” marks the $250 button at the start, while “2500” or
  // “250.0” marks none.
  const options = ['50', '100', '250', '500'].map((value) => ({
    value,
    label: `$${value}`,
    selected: value === amount,
  }));
  return (
    <Kit.ScreenLayoutMainLayer
      bodyBottomContent={
        <>
          <Kit.SelectedItemCardWithForwardCTA
            buttonProps={{ label: 'Review', onPress: nothing }}
            cardProps={{
              itemTitle: 'Bank transfer',
              itemDescription: 'Checking ··4821',
              itemIcon: { type: 'Bank' },
              onPress: nothing,
            }}
          />
          <Keyboard
            {...field}
            keyboardOptions={<Kit.QuickAmountButtons onPress={setAmount} options={options} />}
          />
        </>
      }
      bodyMiddleContent={
        <Kit.AmountJumboInput
          {...field}
          info="$9,500.00 available"
          toggle={<Kit.InputSwitchToggle onPress={nothing} text="≈ €231.40" />}
        />
      }
      hasVirtualKeyboard
      isDizezTheme
      onBack={nothing}
      onClose={nothing}
      onHelp={nothing}
      title="Withdraw USD"
      variant="centered-info"
    />
  );
}

/**
 * The button opens the scanner through its handle, and a scan replaces the address in state, which
 * redraws both the QR code and the written address.
 */
function Scanner() {
  // The handle is null until the scanner mounts, hence the optional call at the press.
  const scanner = useRef<QRCodeScannerHandle>(null);
  // Starts with a sample so that there is a code to draw before the first scan.
  const [address, setAddress] = useState(ADDRESS);
  return (
    <>
      <Kit.QRCode size="lg" value={address} />
      <Kit.CryptoFullAddress address={address} />
      <Button emphasis="medium" onPress={() => scanner.current?.open()} text="Scan another" />
      <Kit.QRCodeScannerByRef
        ref={scanner}
        asset="BTC"
        onScan={(code) => setAddress(code.address)}
      />
    </>
  );
}

export default function FundingKitSection() {
  // The initializer function runs at mount only, so choosing an account kind or country does not
  // restart the countdown. 50 × 3,600,000 ms is 50 hours, which leaves two hours beyond two full
  // days.
  const [inTwoDays] = useState(() => new Date(Date.now() + 50 * 3_600_000));
  // Must match the id of one of the dropdown's items.
  const [kind, setKind] = useState('checking');
  // Undefined until a country is chosen, so the field first appears without a value.
  const [country, setCountry] = useState<string>();
  // Both providers must stay around the examples that read them. In the limits, the used share is
  // the part spent, not the part left: $7,500 left of $10,000 means 2,500 / 10,000 = 0.25.
  return (
    <Provider store={visitor}>
      <QueryClientProvider client={offline}>
        <Example title="An amount">
          <PhoneFrame height={640}>
            <AmountScreen />
          </PhoneFrame>
        </Example>
        <Example title="Methods and addresses">
          <Kit.SDKGroupedListItemsForOneFunding
            groupActions={[{ text: 'Add an address', onPress: nothing }]}
            itemActions={[{ id: 'rename', label: 'Rename' }]}
            onItemPress={nothing}
            sdkGroupedListItems={[{ groupTitle: 'Domestic', items: methods }]}
          />
        </Example>
        <Example title="Details">
          <Kit.FundingSDKGroupedInfoItems
            items={details(inTwoDays)}
            onPressChildren={nothing}
            onPressDescription={nothing}
          />
        </Example>
        <Example align="center" title="An address">
          <Scanner />
          <Kit.InstructionItems
            items={[
              {
                icon: { type: 'VDSIcon', vdsIcon: Bank },
                title: 'Your name',
                text: 'It must match.',
              },
              { icon: { type: 'VDSIcon', vdsIcon: Clock }, text: 'It takes up to three days.' },
            ]}
          />
        </Example>
        <Example title="Limits">
          <Kit.LimitsContent
            groups={[
              {
                title: 'Withdrawals',
                items: [
                  { label: 'Daily', value: '$7,500 left', caption: 'of $10,000', usedShare: 0.25 },
                ],
              },
            ]}
            onGetHigherLimits={nothing}
          />
        </Example>
        <Example title="Fields and buttons">
          <Kit.DropdownInput
            items={[
              { id: 'checking', label: 'Checking' },
              { id: 'savings', label: 'Savings' },
            ]}
            label="Kind of account"
            onChange={setKind}
            value={kind}
          />
          <Kit.CountryInput
            countries={[
              { code: 'AT', name: 'Austria' },
              { code: 'DE', name: 'Germany' },
            ]}
            label="Country"
            onChange={setCountry}
            value={country}
          />
          <Kit.ButtonsGroup
            buttonPropsList={[{ text: 'Continue', onPress: nothing }]}
            dropdownProps={{ items: [{ id: 'delete', label: 'Delete', action: nothing }] }}
          />
          <Layout align="center" gap={4} horizontal>
            <Kit.CurrencyValue assetInfo={DOLLAR} formattedValue="1,250.00" />
            <Kit.Google />
            <Kit.ApplePay />
            <Kit.GooglePay />
          </Layout>
        </Example>
      </QueryClientProvider>
    </Provider>
  );
}
