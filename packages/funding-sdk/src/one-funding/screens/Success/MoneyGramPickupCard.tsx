/*
 * Shows what the user needs to collect a MoneyGram cash withdrawal: a reference to copy, the
 * method, the date and the processing time, what to bring, and a link to the receipt. The
 * reference and the transaction id come from the route parameters, the processing time from the
 * selected method.
 */
import { useFormattedDateTime } from '@frontend/formatting-core';
import { useState } from 'react';
import {
  useFundingSelectedSDKMethod,
  useOneFundingDepComponents,
  useOneFundingDepHooks,
  useOneFundingRouteParams,
} from '../../context';
import { useTranslation } from './texts';

export function MoneyGramPickupCard() {
  const { t } = useTranslation();
  const { Button, Card, Layout, SDKGroupedInfoItems, Text } = useOneFundingDepComponents();
  const navigateToExitPoint = useOneFundingDepHooks().useNavigateToExitPoint();
  // Without a transaction both values are undefined, and the reference block and the receipt
  // button are left out while the rest still shows.
  const { id: transactionId, funding_reference: reference } =
    useOneFundingRouteParams().transaction ?? {};
  // The initializer runs once, so the date stays that of the first render; a plain new Date() here
  // would move on with each render.
  const [now] = useState(() => new Date());
  // Two of the rows call hooks while the array is built, so it must not become conditional or move
  // below an early return. The labels also serve as React keys and have to differ from one
  // another. A missing processing time leaves its label with no value.
  const rows = [
    [
      t('InfoItems.WithdrawalConfirmation.Method'),
      t('Common.MethodNamesAndDescription.MoneyGramCashPickup'),
    ],
    [t('Common.General.Date'), useFormattedDateTime(now, 'medium', 'datetime')],
    [
      t('InfoItems.WithdrawalConfirmation.ReadyForPickup'),
      useFundingSelectedSDKMethod()?.texts.processingTime,
    ],
  ];
  return (
    <Layout alignSelf="stretch" gap={5}>
      {reference && (
        <SDKGroupedInfoItems
          sdkGroupedInfoItems={[
            {
              groupTitle: '',
              items: [
                {
                  label: t('OneFunding.MoneyGram.Success.Reference'),
                  secondaryLabel: reference,
                  value: { text: '', copyText: reference, required: false },
                },
              ],
            },
          ]}
        />
      )}
      <Card gap={3}>
        {rows.map(([label, value]) => (
          <Layout key={label} gap={4} horizontal justify="between">
            <Text tone="neutral" type="body2">
              {label}
            </Text>
            <Text flexShrink={1} textAlign="right" tone="primary" type="value2">
              {value}
            </Text>
          </Layout>
        ))}
      </Card>
      <Text textAlign="center" tone="neutral" type="body3">
        {t('OneFunding.MoneyGram.Success.Bring')}
      </Text>
      {transactionId && (
        <Button
          emphasis="none"
          onPress={() => navigateToExitPoint({ type: 'transactions', transactionId })}
          size="md"
          text={t('OneFunding.MoneyGram.Success.Receipt')}
        />
      )}
    </Layout>
  );
}
