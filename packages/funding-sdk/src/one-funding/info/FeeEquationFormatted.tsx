/*
 * Writes a fee as the sum of its fixed and percentage parts, followed by its bounds in brackets.
 * Amounts are drawn as components inside the text, and those within translated phrases are passed
 * to `Trans` for it to place.
 */
import type { TextType } from '@frontend/design-system-core';
import { fundingSDKTexts } from '../../core/texts';
import type { FundingMethodFees } from '../../core/types';
import { formatPercentage } from '../../core/utils';
import { useFundingSDKContext, useOneFundingDepComponents } from '../context';
import { CurrencyValueFormatted } from './CurrencyValueFormatted';

const { Trans } = fundingSDKTexts;

interface FeeEquationFormattedProps {
  asset: string;
  fees: Pick<FundingMethodFees, 'feeFixed' | 'feePercentage' | 'feeMax' | 'feeMin'>;
  textType: TextType;
}

/** "$2.00 + 1.5% (at least $3.00, at most $20.00)" */
export function FeeEquationFormatted({
  asset,
  fees: { feeFixed, feePercentage, feeMin, feeMax },
  textType,
}: FeeEquationFormattedProps) {
  const { Text } = useOneFundingDepComponents();
  const { sdkConfig } = useFundingSDKContext();
  const show = (amount: number) => (
    <CurrencyValueFormatted amount={amount} asset={asset} type={textType} />
  );
  // A part that is zero or missing is left out, and a separator appears only when both its
  // neighbours do. A percentage of 1.5 with a maximum of 20 gives "1.5% (at most $20.00)", with no
  // plus and no comma. With no part at all an empty text remains, so check `hasAnyFees` before
  // using this.
  return (
    <Text type={textType}>
      {feeFixed ? show(feeFixed) : null}
      {feeFixed && feePercentage ? ' + ' : null}
      {feePercentage ? formatPercentage(feePercentage, sdkConfig) : null}
      {feeMin || feeMax ? (
        <>
          {' ('}
          {feeMin ? (
            <Trans i18nKey="Common.Fees.EquationPartFeeMin" components={{ minFee: show(feeMin) }} />
          ) : null}
          {feeMin && feeMax ? ', ' : null}
          {feeMax ? (
            <Trans i18nKey="Common.Fees.EquationPartFeeMax" components={{ maxFee: show(feeMax) }} />
          ) : null}
          {')'}
        </>
      ) : null}
    </Text>
  );
}
