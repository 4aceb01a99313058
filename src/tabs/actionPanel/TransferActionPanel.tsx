/*
 * Shows a bottom sheet of money-moving rows, chosen by the transfer experiment's variant, and
 * opens the matching route after a press. The funding route is optional: when `useOptionalRoute`
 * yields nothing, the sheet has no rows and its description says so. A press hands `start` to
 * `closeThen`, and `start` decides between a plain route and the funding modal.
 */
import { BottomSheet } from '@frontend/design-system-ui-kit-mobile';
import { useEffect } from 'react';
import { openRoute, useCloseThen, useOptionalRoute } from '../../base/navigation';
import { ActionRow } from './ActionRow';
import { ACTION_ICON, getTransferActions, type TransferAction } from './actions';
import { useTransferSheetExperimentVariant } from './experiments';
import { useTranslation } from './texts';

/**
 * Must hold an entry for each `TransferAction` that `start` leaves to its default branch, or the
 * lookup there no longer compiles.
 */
const FUNDING_ENTRIES = {
  DEPOSIT_CASH: { screen: 'DeeplinkFunding', params: { isDefaultFiat: true } },
  DEPOSIT_USD: { screen: 'DeeplinkFunding', params: { assetName: 'USD' } },
  WITHDRAW: { screen: 'Withdraw', params: {} },
  WITHDRAW_CASH: { screen: 'Withdraw', params: { isDefaultFiat: true } },
  WITHDRAW_CRYPTO: { screen: 'Withdraw', params: { isCrypto: true } },
} as const;

type OpenFunding = NonNullable<ReturnType<typeof useOptionalRoute<'FundingModal'>>>;

function start(itemType: TransferAction, openFunding: OpenFunding) {
  switch (itemType) {
    case 'TRANSFER':
      return openRoute('WalletTransfer');
    case 'DEPOSIT':
    case 'DEPOSIT_CRYPTO':
      return openRoute('Search', { variant: 'deposit' });
    default:
      return openFunding(FUNDING_ENTRIES[itemType]);
  }
}

export function TransferActionPanel() {
  const { t } = useTranslation();
  const closeThen = useCloseThen();
  const openFunding = useOptionalRoute('FundingModal');
  const { variant, startExperimentTracking } = useTransferSheetExperimentVariant();
  useEffect(() => {
    // Tracking starts by hand, and only when there are rows to see: without funding, customers of
    // each variant get the same empty sheet and would blur the comparison.
    if (openFunding) startExperimentTracking();
  }, [openFunding, startExperimentTracking]);

  return (
    <BottomSheet
      description={openFunding ? undefined : t('ACTION_PANEL.NO_TRANSFERS')}
      isScreensPanel
      title={t('ACTION_PANEL.TRANSFER_TITLE')}
    >
      {openFunding &&
        getTransferActions(variant).map(({ itemType, icon }) => (
          <ActionRow
            key={itemType}
            icon={ACTION_ICON[icon]}
            onPress={() => closeThen(() => start(itemType, openFunding))}
            title={t(`ACTION_PANEL.${itemType}.TITLE`)}
          />
        ))}
    </BottomSheet>
  );
}
