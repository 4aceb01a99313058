/*
 * Builds the notes that go with a virtual account, from the method's `StandardFiatDeposit` info.
 * The rail note is made by a hook, which `RailSpecificInfo` wraps as a component that can put a
 * blank line before it. Both notes come to nothing for a method that is not an OpenPayd one, so
 * they can be placed without a check.
 */
import type { Tone } from '@frontend/design-system-core';
import type { ReactElement } from 'react';
import { fundingSDKTexts } from '../../core/texts';
import type { FundingSDKMethod } from '../../core/types';
import { getVirtualAccountArticle } from '../../core/utils/depositAddresses';
import { useOneFundingDepComponents, useOneFundingDepHooks } from '../context';

const { Trans } = fundingSDKTexts;

const EMPTY_LINE = '\n\n';

/** Which rail a virtual account takes, with the way to its help article. */
export function useVirtualAccountRailSpecificInfo(
  sdkMethod: FundingSDKMethod | undefined,
  tone?: Tone,
): ReactElement | undefined {
  // These hooks must stay above the early return: the method may be undefined in one render and
  // present in the next, and React needs the same hooks each time.
  const { Text } = useOneFundingDepComponents();
  const { useNavigateToExitPoint } = useOneFundingDepHooks();
  const navigateToExitPoint = useNavigateToExitPoint();

  const info = sdkMethod?.flowSpecificInfo.StandardFiatDeposit;
  if (!info?.isOpenPaydMethod || !(info.isSepa || info.isFps)) return undefined;
  // The article is looked up on press and not during the render.
  const openArticle = () =>
    navigateToExitPoint({ type: 'supportArticle', articleId: getVirtualAccountArticle(info) });
  // If both flags are set, the SEPA text wins.
  return (
    <Text type="body2" tone={tone}>
      <Trans
        i18nKey={
          info.isSepa
            ? 'Deposit.FlatDepositBankDetails.SEPAText'
            : 'Deposit.FlatDepositBankDetails.FPSText'
        }
        values={{ asset: sdkMethod?.asset ?? '' }}
        components={{
          Bold: <Text type="label2" tone={tone} />,
          Link: <Text type="label2" tone="brand" onPress={openArticle} />,
        }}
      />
    </Text>
  );
}

interface NoteProps {
  sdkMethod: FundingSDKMethod | undefined;
  withLineSeparator?: boolean;
}

function NoReferenceRequired({ sdkMethod, withLineSeparator = false }: NoteProps) {
  const { Text } = useOneFundingDepComponents();
  const info = sdkMethod?.flowSpecificInfo.StandardFiatDeposit;
  // All three conditions count: virtual accounts are supported, the method is an OpenPayd one, and
  // no reference is required. A missing method or missing info also ends here.
  if (!info?.supportsVirtualAccounts || info.isReferenceRequired || !info.isOpenPaydMethod)
    return null;
  return (
    <Text type="body2">
      {withLineSeparator && EMPTY_LINE}
      <Trans
        i18nKey="Deposit.FlatDepositBankDetails.OpenPaydText"
        values={{ asset: sdkMethod?.asset ?? '' }}
      />
    </Text>
  );
}

function RailSpecificInfo({ sdkMethod, withLineSeparator = false }: NoteProps) {
  const { Text } = useOneFundingDepComponents();
  const text = useVirtualAccountRailSpecificInfo(sdkMethod);
  // Without a text nothing is drawn, not even the blank line.
  if (!text || !withLineSeparator) return text;
  return (
    <Text type="body2">
      {EMPTY_LINE}
      {text}
    </Text>
  );
}

export const VirtualAccountText = { NoReferenceRequired, RailSpecificInfo };
