/*
 * Holds two sheets of plain text that take no params: one for a failed transfer, one that explains
 * the accounts. “Try again” is only the close text, so it sends nothing and uncovers the form
 * again.
 */
import { WarningCircle } from '@frontend/design-system-icons';
import { InfoSheet, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { DarkTheme } from '../../../base/theme';
import { useTranslation } from './texts';

/**
 * Each entry is the middle of two text keys, `.TITLE` and `.BODY`, and the order here is the order
 * on the sheet. A new block needs both texts.
 */
const BLOCKS = ['TOTAL_NET_WORTH', 'TRADE_ACCOUNT', 'BIXO_ACCOUNT'] as const;

export function WalletTransferErrorSheet() {
  const { t } = useTranslation();
  return (
    <InfoSheet
      body={t('WALLET_TRANSFER.ERROR_SHEET.GENERIC.DESCRIPTION')}
      closeText={t('WALLET_TRANSFER.ERROR_SHEET.RETRY_ACTION')}
      icon={WarningCircle}
      title={t('WALLET_TRANSFER.ERROR_SHEET.GENERIC.TITLE')}
      tone="negative"
    />
  );
}

export function WalletTransferAccountsInfoSheet() {
  const { t } = useTranslation();
  return (
    <DarkTheme>
      <InfoSheet closeText={t('WALLET_TRANSFER.ABOUT_ACCOUNTS.BUTTONS.OK')} title="About Accounts">
        <Layout gap={5}>
          {BLOCKS.map((block) => (
            <Layout key={block} gap={1}>
              <Text type="label1">{t(`WALLET_TRANSFER.ABOUT_ACCOUNTS.${block}.TITLE`)}</Text>
              <Text tone="neutral" type="body2">
                {t(`WALLET_TRANSFER.ABOUT_ACCOUNTS.${block}.BODY`)}
              </Text>
            </Layout>
          ))}
        </Layout>
      </InfoSheet>
    </DarkTheme>
  );
}
