/*
 * Shows the amount and both accounts of a draft before anything is sent. The sheet sends nothing
 * itself: confirming runs the callback that came in the route params, which `WalletTransferScreen`
 * has tied to one finished request. The amount is cut to the asset's own decimals, so it isn't
 * shown rounded up.
 */
import { ArrowForward } from '@frontend/design-system-icons';
import { InfoSheet, Layout } from '@frontend/design-system-ui-kit-mobile';
import { callbackOf, useRouteParams } from '../../../base/navigation';
import { useAmountFormatter } from './balances';
import { WalletItem } from './SelectAccountItem';
import { useTranslation } from './texts';

export function WalletTransferReviewSheet() {
  const { t } = useTranslation();
  const { draft, onConfirm } = useRouteParams<'WalletTransferReviewSheet'>();
  const format = useAmountFormatter(draft.asset);
  return (
    <InfoSheet
      actions={[{ text: t('WALLET_TRANSFER.REVIEW.CONFIRM'), onPress: callbackOf(onConfirm) }]}
      body={t('WALLET_TRANSFER.REVIEW.BODY')}
      title={t('WALLET_TRANSFER.REVIEW.TITLE', { amount: format(draft.amount) })}
    >
      <Layout align="center" gap={5} horizontal spacingHorizontal={4}>
        <WalletItem direction="from" id={draft.from_account_id} />
        <ArrowForward tone="neutral" />
        <WalletItem direction="to" id={draft.to_account_id} />
      </Layout>
    </InfoSheet>
  );
}
