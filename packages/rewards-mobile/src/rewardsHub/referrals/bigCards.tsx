/*
 * Draws the large referral cards, one for an invited customer and one for a customer who invites.
 * Each takes its texts and handlers from a data hook and leaves the layout to `ReferralCardBig`,
 * with the same gradient behind it.
 */
import { isConsumer, useIsDarkTheme } from '@frontend/design-system-core';
import { GradientView } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { getGradientPoints } from '../../utils/getGradientPoints';
import { useRefereePlanData, useReferrerPlanFoundData } from './cardData';
import { ReferralCardBig } from './frames';

/**
 * Colours and locations belong together by position, so both lists need the same length, and the
 * locations must rise from 0 to 1.
 */
export const commonReferralsLinearGradientProps = {
  colors: ['rgba(25, 194, 124, 1)', 'rgba(42, 85, 177, 1)', 'rgba(23, 19, 58, 1)'],
  locations: [0.11, 0.4, 0.75],
  ...getGradientPoints(135),
};

/** Deep colours, for a card that stands in the dark theme. */
export const ReferralsCardBigGradient = memo(function ReferralsCardBigGradient() {
  const isDark = useIsDarkTheme();
  // Returns after the theme hook has run, so the order of hooks stays the same when the theme
  // changes.
  if (!isConsumer || !isDark) return null;
  return <GradientView {...commonReferralsLinearGradientProps} style={StyleSheet.absoluteFill} />;
});

export function RefereeCardBig() {
  const { title, body, handleNavigateToRefereeScreen } = useRefereePlanData();
  return (
    <ReferralCardBig
      actions={[{ id: 'seeDetails', onPress: handleNavigateToRefereeScreen }]}
      background={<ReferralsCardBigGradient />}
      body={body}
      title={title}
    />
  );
}

/**
 * The order of the actions counts: the first becomes the main button, so inviting stands before
 * the details. `lg` reports shares as coming from the featured card.
 */
export function ReferrerCardBig() {
  const { title, body, handleInvite, handleNavigateToReferrerScreen } =
    useReferrerPlanFoundData('lg');
  return (
    <ReferralCardBig
      actions={[
        { id: 'invite', onPress: handleInvite },
        { id: 'seeDetails', onPress: handleNavigateToReferrerScreen },
      ]}
      background={<ReferralsCardBigGradient />}
      body={body}
      title={title}
    />
  );
}
