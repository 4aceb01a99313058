/*
 * Explains what an on-chain transaction id is, in a sheet with a single action that opens further
 * reading in the in-app browser.
 */
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { openInAppBrowser } from '@frontend/linking';
import { useTranslation } from './texts';

export function BlockchainIdInfoView() {
  const { t } = useTranslation();
  const learnMore = {
    text: t('TRANSACTION_DETAILS.FOOTER_BUTTON.LEARN_MORE'),
    // `void` drops the result, so the press doesn't wait for the browser.
    onPress: () => void openInAppBrowser('blockchainId'),
  };
  return (
    <InfoSheet
      actions={[learnMore]}
      body={t('TRANSACTION_DETAILS.BLOCKCHAIN_ID_DESCRIPTION')}
      closeText={null}
      title={t('TRANSACTION_DETAILS.ONCHAIN_TRANSACTION_ID')}
    />
  );
}
