/*
 * Tells that shares have been pre-ordered, with the amount in dollars, and offers a step to the
 * details of the pre-order.
 */
import { parseDecimal, useAssetFormatter } from '@frontend/formatting-core';
import { useRootNavigation } from '../../../../base/navigation';
import { SuccessSheet } from '../pieces';
import type { IposSuccessParams } from '../SuccessSheetParams';
import { listActions, useLeavingAction } from '../successSheetActions';
import { useTranslation } from '../texts';

export function IposSuccessSheet({ receiveAsset = '', amount, ipoId }: IposSuccessParams) {
  const { t } = useTranslation();
  const formatDollars = useAssetFormatter('USD');
  const { navigate } = useRootNavigation();
  // The function to open is given in every case, so this row is always there.
  const viewDetails = useLeavingAction()(
    {
      iconKey: 'BackHistory',
      title: t('SUCCESS.SHEET.SHARED.ACTION.VIEW_TRANSACTION_DETAILS.TITLE'),
      description: t('SUCCESS.SHEET.SHARED.ACTION.VIEW_TRANSACTION_DETAILS.DESCRIPTION'),
    },
    () => navigate('IpoPreOrderDetails', { ipoId }),
  );
  // An amount that can't be parsed is shown as zero and doesn't fail the sheet: "?" for ACME reads
  // "You pre-ordered $0.00 of ACME".
  const title = t('EQUITIES.IPO.SUCCESS_HEADING_INTERPOLATED', {
    amount: formatDollars(parseDecimal(amount)?.toFixed() ?? 0),
    receiveAsset,
  });
  return <SuccessSheet actions={listActions(viewDetails)} title={title} />;
}
