/*
 * Builds the three screens of a running test deposit: the payment details with a QR code, the
 * question whether the deposit has been sent, and the wait for it. All three call useSatoshiTest,
 * which reads the test from the travel rule eligibility and watches its outcome, so a test that
 * succeeds or expires moves the customer on from whichever of them has the focus. The buttons
 * merely send events, except that confirming first records the deposit address in local storage.
 */
import { getCommonAssetName } from '@frontend/formatting-core';
import { useLatestDefinedValue } from '@frontend/hooks';
import type { OneFundingScreenProps } from '../../../core/kit';
import type { FundingSDKInfoItem } from '../../../core/types';
import { maskAddress } from '../../../core/utils';
import {
  useFundingSDKLocalStorage,
  useOneFundingDepComponents,
  useOneFundingDepHooks,
} from '../../context';
import { useFundingSDKTravelRuleEligibility } from '../../data/selection/selectionState';
import {
  Body,
  InfoMessage,
  useOneFundingScreenCommonCallbacks,
  useOneFundingSend,
} from '../shared';
import { useTranslation } from './texts';
import { useTravelRuleVerificationStatus } from './useTravelRuleVerificationStatus';

/**
 * 24 hours are 86,400,000 ms. The lifetime is passed along with the whole stored map, not with a
 * single address.
 */
const CONFIRMATION_LIFETIME_MS = 24 * 60 * 60 * 1000;

/** The running test, from which the screen leads away as soon as it has ended either way. */
function useSatoshiTest() {
  const { t } = useTranslation();
  const send = useOneFundingSend();
  const notify = useOneFundingDepHooks().useNotification();
  const eligibility = useFundingSDKTravelRuleEligibility();
  // The test is held at its latest defined value, so the details needn't vanish if an answer comes
  // without one.
  const test = useLatestDefinedValue(eligibility?.models.satoshiTestInfo);
  useTravelRuleVerificationStatus({
    onVerified: () => send({ type: 'SUCCESS' }),
    // The notification is raised before the event, as EXPIRED leads away from the screen that
    // would otherwise explain why.
    onExpired() {
      notify({ tone: 'warning', text: t('OneFunding.TravelRule.SatoshiTest.Expired') });
      send({ type: 'EXPIRED' });
    },
  });
  // An amount of 0.00001234 in BTC gives "0.00001234 BTC". With no test yet both parts are empty,
  // and the trim below turns the lone space into an empty string.
  const asset = test ? getCommonAssetName(test.asset) : '';
  // Not formatted: no digit of it may be rounded away.
  const amount = `${test?.amount ?? ''} ${asset}`.trim();
  return { test, asset, amount, from: eligibility?.addressToVerify };
}

export function useTravelRuleSatoshiTestDepositQRCodeInfoScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Layout, QRCode, SDKGroupedInfoItems, Text } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const { test, asset, amount, from } = useSatoshiTest();
  // A deposit address may carry a tag or a memo, and both end up in one row. The default applies
  // only when memo is undefined, and tag must be destructured before it to be readable there.
  const { address, tag, memo = tag } = test?.deposit_address ?? {};

  // What is shown and what is copied differ on purpose: the amount is shown as "0.00001234 BTC"
  // but copied as "0.00001234", and the address is shown masked but copied in full. The names
  // double as the last part of the label's text key.
  const rows = [
    ['Amount', test?.amount && { text: amount, copyText: test.amount }],
    ['To', address && { text: maskAddress(address) ?? address, copyText: address }],
    ['Memo', memo && { text: memo, copyText: memo }],
    ['From', maskAddress(from)],
    ['Network', test?.network],
    [
      'TimeLeft',
      test?.expires_at && { countdownTill: new Date(test.expires_at), format: 'mm:ss' as const },
    ],
  ] as const;
  // A row without a value is dropped rather than shown empty, so a network without memos gets no
  // Memo row, and a test without a named amount gets no Amount row.
  const items = rows.flatMap(([name, value]): FundingSDKInfoItem[] =>
    value ? [{ label: t(`OneFunding.TravelRule.SatoshiTest.${name}`), value }] : [],
  );

  return {
    ...useOneFundingScreenCommonCallbacks(),
    hasInputs: false,
    title: t('OneFunding.TravelRule.Common.OwnershipVerification'),
    bodyMiddleContent: (
      <Layout gap={5}>
        <Layout align="center" gap={5}>
          <Text textAlign="center" type="heading5">
            {test && test.amount === undefined
              ? t('OneFunding.TravelRule.SatoshiTest.SendSome', { asset })
              : t('OneFunding.TravelRule.SatoshiTest.Send', { amount })}
          </Text>
          {address ? <QRCode value={address} /> : null}
        </Layout>
        <SDKGroupedInfoItems sdkGroupedInfoItems={[{ groupTitle: '', items }]} />
      </Layout>
    ),
    bodyBottomContent: (
      <Body.BottomButtonsGroup
        buttons={[
          {
            text: t('OneFunding.TravelRule.SatoshiTest.Sent'),
            onPress: () => send({ type: 'NEXT' }),
          },
          {
            text: t('OneFunding.TravelRule.SatoshiTest.HowItWorks'),
            emphasis: 'none',
            onPress: () => send({ type: 'SHOW_INSTRUCTIONS' }),
          },
        ]}
      />
    ),
  };
}

export function useTravelRuleSatoshiTestDepositConfirmationScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Text } = useOneFundingDepComponents();
  const { onBack } = useOneFundingScreenCommonCallbacks();
  const send = useOneFundingSend();
  const { test, amount } = useSatoshiTest();
  const [confirmed, storeConfirmed] = useFundingSDKLocalStorage('confirmedSatoshiTestDeposit');

  // Does nothing until the test is known, since the record is keyed by its asset, network and
  // deposit address. The record is stored before CONFIRM leads on.
  function confirm() {
    if (!test) return;
    const { asset, network, deposit_address } = test;
    // Each level is copied before the new entry is added, so earlier confirmations survive. With {
    // BTC: { bitcoin: { a: true } } } stored, confirming address b gives { BTC: { bitcoin: { a:
    // true, b: true } } }. Spreading undefined adds nothing, so the first confirmation needs no
    // case of its own.
    const ofNetwork = { ...confirmed?.[asset]?.[network], [deposit_address.address]: true };
    const ofAsset = { ...confirmed?.[asset], [network]: ofNetwork };
    storeConfirmed({ ...confirmed, [asset]: ofAsset }, CONFIRMATION_LIFETIME_MS);
    send({ type: 'CONFIRM' });
  }

  return {
    hasInputs: false,
    title: t('OneFunding.TravelRule.SatoshiTest.ConfirmTitle', { amount }),
    onBack,
    bodyMiddleContent: (
      <Text tone="neutral" type="body2">
        {t('OneFunding.TravelRule.SatoshiTest.ConfirmText')}
      </Text>
    ),
    bodyBottomContent: (
      <Body.BottomButtonsGroup
        buttons={[
          { text: t('OneFunding.TravelRule.SatoshiTest.Yes'), onPress: confirm },
          {
            text: t('OneFunding.TravelRule.SatoshiTest.NotYet'),
            emphasis: 'none',
            onPress: onBack,
          },
        ]}
      />
    ),
  };
}

export function useTravelRuleSatoshiTestDepositPendingScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Spinner } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  // Called for its watch alone: without it nothing on this screen would notice that the deposit
  // has come or the test has expired.
  useSatoshiTest();
  return {
    ...useOneFundingScreenCommonCallbacks(),
    hasInputs: false,
    variant: 'centered-info',
    bodyMiddleContent: (
      <InfoMessage
        picture={<Spinner size="lg" />}
        text={t('OneFunding.TravelRule.SatoshiTest.PendingText')}
        title={t('OneFunding.TravelRule.SatoshiTest.PendingTitle')}
      />
    ),
    bodyBottomContent: (
      <Body.BottomButton
        emphasis="medium"
        onPress={() => send({ type: 'SHOW_QR_CODE' })}
        text={t('OneFunding.TravelRule.SatoshiTest.ShowDetails')}
      />
    ),
  };
}
