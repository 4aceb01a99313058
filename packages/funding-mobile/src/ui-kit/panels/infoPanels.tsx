/*
 * Shows explanations in an `InfoSheet`: a titled text with an optional link, a list of grouped
 * details, or a bare description. The content comes in through props, and the fixed words come
 * from the translations.
 */
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import type { InfoPanelContent } from '@frontend/funding-sdk';
import type { ComponentProps, ReactNode } from 'react';
import { FundingSDKGroupedInfoItems } from '../info/FundingSDKGroupedInfoItems';
import { useTranslation } from '../texts';

/** `onLearnMore` closes the sheet itself. */
export function InfoPopoverPanel({
  title,
  description,
  learnMoreText,
  onLearnMore,
}: InfoPanelContent) {
  const { t } = useTranslation();
  // Without `learnMoreText` the list of actions is empty and `onLearnMore` is never called.
  // `keepsOpen` leaves the closing to that handler, which would otherwise compete with the sheet's
  // own.
  return (
    <InfoSheet
      actions={
        learnMoreText ? [{ text: learnMoreText, onPress: onLearnMore, keepsOpen: true }] : []
      }
      body={description}
      closeText={t('COMMON.GOT_IT')}
      title={title}
    />
  );
}

export function FundingSDKGroupedInfoItemsPanel(
  props: ComponentProps<typeof FundingSDKGroupedInfoItems>,
) {
  const { t } = useTranslation();
  return (
    <InfoSheet title={t('FUNDING.DETAILS')}>
      <FundingSDKGroupedInfoItems {...props} />
    </InfoSheet>
  );
}

export const FundingSDKInfoItemDescriptionPanel = ({ description }: { description: ReactNode }) => (
  <InfoSheet body={description} title={undefined} />
);
