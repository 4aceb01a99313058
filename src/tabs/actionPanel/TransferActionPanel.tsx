import { BottomSheet } from '@frontend/design-system-ui-kit-mobile';
import { useEffect } from 'react';
import { openRoute, useCloseThen, useOptionalRoute } from '../../base/navigation';
import { ActionRow } from './ActionRow';
import { ACTION_ICON, getTransferActions } from './actions';
import { useTransferSheetExperimentVariant } from './experiments';
import { useTranslation } from './texts';

const FUNDING_ENTRIES = {
  DEPOSIT: { screen: 'DeeplinkFunding', params: {} },
  DEPOSIT_CASH: { screen: 'DeeplinkFunding', params: { isDefaultFiat: true } },
  DEPOSIT_USD: { screen: 'DeeplinkFunding', params: { assetName: 'USD' } },
  DEPOSIT_CRYPTO: { screen: 'DeeplinkFunding', params: {} },
  WITHDRAW: { screen: 'Withdraw', params: {} },
  WITHDRAW_CASH: { screen: 'Withdraw', params: { isDefaultFiat: true } },
  WITHDRAW_CRYPTO: { screen: 'Withdraw', params: { isCrypto: true } },
} as const;

export function TransferActionPanel() {
  const { t } = useTranslation();
  const closeThen = useCloseThen();
  const openFunding = useOptionalRoute('FundingModal');
  const { variant, startExperimentTracking } = useTransferSheetExperimentVariant();
  useEffect(() => {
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
            onPress={() =>
              closeThen(() =>
                itemType === 'TRANSFER'
                  ? openRoute('WalletTransfer')
                  : openFunding(FUNDING_ENTRIES[itemType]),
              )
            }
            title={t(`ACTION_PANEL.${itemType}.TITLE`)}
          />
        ))}
    </BottomSheet>
  );
}
