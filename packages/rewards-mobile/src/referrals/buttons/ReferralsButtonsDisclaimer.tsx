/*
 * Draws the legal text under the referral buttons, with pressable parts for the terms and the
 * regions.
 */
import { isPro } from '@frontend/design-system-core';
import { Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import { useReferralsLegalsCms } from '../data';
import { Trans } from '../texts';

/**
 * `type` is left out because the component sets it itself, for the text and both links alike.
 */
interface ReferralsButtonsDisclaimerProps extends Omit<TextProps, 'type'> {
  plan: { name: string } | undefined;
  isRefereeSide?: boolean;
  onTermsPress: () => void;
  onAvailableRegionsPress: () => void;
}

export function ReferralsButtonsDisclaimer({
  plan,
  isRefereeSide = false,
  onTermsPress,
  onAvailableRegionsPress,
  ...textProps
}: ReferralsButtonsDisclaimerProps) {
  // The query is blocked until the plan has a name. Until its data is there, the sentence is drawn
  // with an empty `extra`.
  const { data } = useReferralsLegalsCms({ blockQueries: !plan?.name, planName: plan?.name });
  const type = isPro ? 'body3' : 'body4';
  return (
    <Text
      {...textProps}
      spacingHorizontal={isPro ? 5 : 0}
      textAlign="center"
      tone="neutral"
      type={type}
    >
      <Trans
        components={{
          Terms: <Text onPress={onTermsPress} tone="brand" type={type} />,
          Regions: <Text onPress={onAvailableRegionsPress} tone="brand" type={type} />,
        }}
        i18nKey={`referrals.${isRefereeSide ? 'referee' : 'referrer'}.legalDisclaimer`}
        values={{ extra: data?.legals.disclaimer ?? '' }}
      />
    </Text>
  );
}
