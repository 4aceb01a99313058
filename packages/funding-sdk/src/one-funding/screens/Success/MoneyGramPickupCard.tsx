import { useState } from 'react';
import {
  useFundingSDKContext,
  useFundingSelectedSDKMethod,
  useOneFundingDepComponents,
} from '../../data/context';
import { useTranslation } from './texts';

const DATE_FORMAT: Intl.DateTimeFormatOptions = {
  month: 'short',
  day: 'numeric',
  year: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
};

export function MoneyGramPickupCard() {
  const { t } = useTranslation();
  const { Card, Layout, Text } = useOneFundingDepComponents();
  const { locale } = useFundingSDKContext().sdkConfig;
  const [now] = useState(() => new Date());
  const rows = [
    [
      t('InfoItems.WithdrawalConfirmation.Method'),
      t('Common.MethodNamesAndDescription.MoneyGramCashPickup'),
    ],
    [t('Common.General.Date'), now.toLocaleString(locale, DATE_FORMAT)],
    [
      t('InfoItems.WithdrawalConfirmation.ReadyForPickup'),
      useFundingSelectedSDKMethod()?.texts.processingTime,
    ],
  ];
  return (
    <Layout alignSelf="stretch">
      <Card gap={3}>
        {rows.map(([label, value]) => (
          <Layout key={label} gap={4} horizontal justify="between">
            <Text tone="neutral">{label}</Text>
            <Text flexShrink={1} textAlign="right" tone="primary">
              {value}
            </Text>
          </Layout>
        ))}
      </Card>
    </Layout>
  );
}
