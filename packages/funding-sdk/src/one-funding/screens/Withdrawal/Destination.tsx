/*
 * Shows where a withdrawal goes: a first row with the recipient, then a row for a memo or tag if
 * the address has one. A Lightning request is masked and left unnamed; another address stands in
 * full, after its bank if there is one.
 */
import { FundingFlowKey } from '../../../core/constants';
import type { FundingSDKAddress, FundingSDKMethod } from '../../../core/types';
import { getUIMappedFieldName, maskAddress, v1Helpers } from '../../../core/utils';
import { useOneFundingDepComponents } from '../../context';
import { useTranslation } from './texts';

interface DestinationProps {
  sdkMethod: FundingSDKMethod;
  sdkAddress: FundingSDKAddress;
}

/** An address is shown whole, to be compared. Nobody compares a Lightning request. */
export function Destination({ sdkMethod, sdkAddress }: DestinationProps) {
  const { t } = useTranslation();
  const { SDKGroupedInfoItems } = useOneFundingDepComponents();
  const { name, copyValue, models } = sdkAddress;
  const isRequest = sdkMethod.flowKey === FundingFlowKey.BitcoinLightningWithdrawal;
  const fields = v1Helpers.getAddressInfoFields(models.address);
  // The label goes by the method's own name for the field, so a value stored under tag is labelled
  // as a memo where the method maps it to memo.
  const isMemo = (field: string) => getUIMappedFieldName(sdkMethod, field) === 'memo';
  const items = [
    {
      label:
        name && !isRequest
          ? t('OneFunding.Withdrawal.ToNamed', { name })
          : t('OneFunding.Withdrawal.To'),
      secondaryLabel: isRequest
        ? maskAddress(copyValue)
        : [fields.bank, copyValue].filter(Boolean).join(' · '),
    },
    ...(['memo', 'tag'] as const)
      .filter((field) => fields[field])
      .map((field) => ({
        label: t(`OneFunding.Withdrawal.${isMemo(field) ? 'memo' : 'tag'}`),
        secondaryLabel: fields[field],
      })),
  ];
  return (
    <SDKGroupedInfoItems horizontal={false} sdkGroupedInfoItems={[{ groupTitle: '', items }]} />
  );
}
