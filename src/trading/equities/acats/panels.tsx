/*
 * Holds four bottom sheets around the stock transfer: help with the account name, the end of a
 * request, the notice about one under review, and the introduction that starts one. The texts come
 * from the translation hook, and the sheets hand control on through the root navigation or the
 * shared transfer hook. The closing sheet also clears the form state that the steps share.
 */
import { useIsScreenShort } from '@frontend/design-system-core';
import { Clock } from '@frontend/design-system-icons';
import { Stocks, Success } from '@frontend/design-system-mobile-illustrations';
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Button,
  Illustration,
  InfoSheet,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { resetEquitiesAcatsState } from '@frontend/equities-acats';
import { openSupportService } from '@frontend/linking';
import { useEffect } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { useIsEquitiesEnabled } from '../../../markets/markets';

import { useEquitiesOnboarding } from '../useEquitiesOnboarding';
import { Trans, useTranslation } from './texts';
import { useTransferInNavigation } from './useTransferInNavigation';

/** The sheet is gone by then, and with it the route that the tabs would be opened over. */
const CLOSING_MS = 100;

/**
 * The void drops what openForm returns, so the press handler itself gives nothing back.
 */
const handleSubmitRequest = () => void openSupportService.openForm();

/**
 * The Link element is handed to Trans, which puts it around the marked part of the sentence, so
 * only that part opens the support form.
 */
export function EquitiesAcatsAccountNamePanel() {
  const { t } = useTranslation();
  return (
    <BottomSheet accessibilityLabel={t('EQUITIES.ACATS.ACCOUNTNAMEPANEL.TITLE')} isScreensPanel>
      <Layout gap={4} spacingBottom={5} spacingHorizontal={BOTTOM_SHEET_SPACING} spacingTop={3}>
        <Text accessibilityRole="header" type="heading3">
          {t('EQUITIES.ACATS.ACCOUNTNAMEPANEL.TITLE')}
        </Text>
        <Text tone="neutral">{t('EQUITIES.ACATS.ACCOUNTNAMEPANEL.DESCRIPTION')}</Text>
        <Text tone="neutral">
          <Trans
            components={{
              Link: (
                <Text
                  accessibilityRole="link"
                  onPress={handleSubmitRequest}
                  textDecorationLine="underline"
                  tone="primary"
                />
              ),
            }}
            i18nKey="EQUITIES.ACATS.ACCOUNTNAMEPANEL.SUBMIT_REQUEST_TEXT"
          />
        </Text>
      </Layout>
    </BottomSheet>
  );
}

export function EquitiesAcatsComplete() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // Runs once when the sheet appears, not when it closes. The entered broker, account and assets
  // are gone from then on, so nothing on this sheet may read them.
  useEffect(resetEquitiesAcatsState, []);
  function viewTransaction() {
    navigation.goBack();
    // The timer has to outlive this component, which goBack removes. Clearing it on unmount would
    // leave the customer on the screen beneath instead of the Home tab.
    setTimeout(() => navigation.navigate('HomeTabs', { screen: 'Home' }), CLOSING_MS);
  }
  return (
    <BottomSheet accessibilityLabel={t('EQUITIES.ACATS.COMPLETE.TITLE')} isScreensPanel>
      <Layout gap={7} spacingHorizontal={BOTTOM_SHEET_SPACING} spacingTop={5}>
        <Layout align="center" gap={3}>
          <Illustration source={Success} width={useIsScreenShort() ? 120 : 160} />
          <Text accessibilityRole="header" textAlign="center" tone="primary" type="heading3">
            {t('EQUITIES.ACATS.COMPLETE.TITLE')}
          </Text>
          <Text textAlign="center" tone="neutral">
            {t('EQUITIES.ACATS.COMPLETE.DESCRIPTION')}
          </Text>
        </Layout>
        <Layout gap={3}>
          <Button
            onPress={navigation.goBack}
            size="lg"
            text={t('EQUITIES.ACATS.COMPLETE.DONE')}
            tone="primary"
          />
          <Button
            emphasis="none"
            onPress={viewTransaction}
            size="lg"
            text={t('EQUITIES.ACATS.COMPLETE.VIEWTRANSACTION')}
            tone="neutral"
          />
        </Layout>
      </Layout>
    </BottomSheet>
  );
}

export function EquitiesAcatsTransferUnderReviewPanel() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <InfoSheet
      actions={[
        {
          text: t('EQUITIES.ACATS.UNDER_REVIEW.DETAILS'),
          // The category is the same type that useHasAcatsTransfers asks for, so the history opens
          // on the kind of entry that led to this sheet.
          onPress: () =>
            navigation.navigate('TransactionsHistory', { categories: ['equity_acats'] }),
        },
      ]}
      body={t('EQUITIES.ACATS.UNDER_REVIEW.BODY')}
      icon={Clock}
      title={t('EQUITIES.ACATS.UNDER_REVIEW.TITLE')}
    />
  );
}

export function EquitiesTransfer() {
  const { t } = useTranslation();
  const { navigateToTransferIn } = useTransferInNavigation();
  // Where it leads depends on the stock account.
  const isAccountLoading = useIsEquitiesEnabled().isLoading;
  // Both hooks are called before their flags are joined, because a hook behind the || would be
  // skipped in some renders.
  const isLoading = useEquitiesOnboarding().isLoading || isAccountLoading;
  return (
    <InfoSheet
      actions={[
        {
          loading: isLoading,
          // Wrapped so that nothing the button passes to its handler can be taken for the options
          // of navigateToTransferIn.
          onPress: () => navigateToTransferIn(),
          text: t('EQUITIES.ACATS.TRANSFER.START'),
        },
      ]}
      body={t('EQUITIES.ACATS.TRANSFER.BODY')}
      illustration={Stocks}
      title={t('EQUITIES.ACATS.TRANSFER.TITLE')}
    />
  );
}
