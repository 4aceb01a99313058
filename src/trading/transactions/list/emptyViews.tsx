/*
 * Holds the messages that stand in for a list of transactions: nothing at all, nothing for one
 * asset, nothing in futures, nothing under the current filters, and a history that a credit line
 * customer cannot see. Each only draws translated text; choosing between them is left to the
 * caller.
 */
import { CreditCard } from '@frontend/design-system-icons';
import { Derivatives, Documents, NotFound } from '@frontend/design-system-mobile-illustrations';
import { CircleIcon, Layout, StateMessage, Text } from '@frontend/design-system-ui-kit-mobile';
import { getCommonAssetName } from '@frontend/formatting-core';
import { useTranslation } from '../texts';

export function EmptyTransactionsView() {
  const { t } = useTranslation();
  const words = { title: t('TRANSACTIONS.EMPTY.TITLE'), body: t('TRANSACTIONS.EMPTY.BODY') };
  return <StateMessage {...words} illustration={Documents} size="screen" />;
}

/**
 * The name goes through `getCommonAssetName` once, so that title and body call the asset the same.
 */
export function EmptyAssetTransactionsView({ assetName }: { assetName: string }) {
  const { t } = useTranslation();
  const asset = getCommonAssetName(assetName);
  return (
    <StateMessage
      body={t('TRANSACTIONS.EMPTY.ASSET.BODY', { asset })}
      illustration={Documents}
      size="screen"
      title={t('TRANSACTIONS.EMPTY.ASSET.TITLE', { asset })}
    />
  );
}

export function EmptyFuturesTransactionsView() {
  const { t } = useTranslation();
  return (
    <StateMessage
      body={t('TRANSACTIONS.EMPTY.FUTURES.BODY')}
      illustration={Derivatives}
      size="screen"
      title={t('TRANSACTIONS.EMPTY.FUTURES.TITLE')}
    />
  );
}

/**
 * The one view here with a way out: its button calls `onClearFilters`, and the caller must do the
 * clearing.
 */
export function EmptyFilteredTransactionsView({ onClearFilters }: { onClearFilters: () => void }) {
  const { t } = useTranslation();
  return (
    <StateMessage
      action={{ text: t('TRANSACTIONS.EMPTY.FILTERED.CLEAR'), onPress: onClearFilters }}
      body={t('TRANSACTIONS.EMPTY.FILTERED.BODY')}
      illustration={NotFound}
      size="screen"
      title={t('TRANSACTIONS.EMPTY.FILTERED.TITLE')}
    />
  );
}

/**
 * Laid out by hand from an icon and two texts, and offers no action.
 */
export function CreditLineContent() {
  const { t } = useTranslation();
  return (
    <Layout align="center" flex gap={3} justify="center" spacing={9}>
      <CircleIcon emphasis="low" icon={CreditCard} size="xl" tone="neutral" />
      <Text textAlign="center" type="label2">
        {t('TRANSACTIONS.CREDIT_LINE_USER_PRIMARY_MESSAGE')}
      </Text>
      <Text textAlign="center" tone="neutral" type="body3">
        {t('TRANSACTIONS.CREDIT_LINE_USER_SECONDARY_MESSAGE')}
      </Text>
    </Layout>
  );
}
