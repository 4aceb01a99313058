/*
 * Warns that a referral code can't be used, either because of the place or because its plan could
 * not be read. One function picks the warning, and that choice drives both the tracking event and
 * the notification.
 */
import { Warning } from '@frontend/design-system-icons';
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import { openInAppBrowser } from '@frontend/linking';
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from '../texts';
import { trackingPlan } from '../trackingPlan';

interface ReferralsToastProps {
  isEligible: boolean | null;
  referralPlanError: boolean;
  restricted: boolean | null;
  baselCode: string | null;
}

/**
 * Tracking gets these fixed titles, so its events don't vary with the customer's language.
 */
const TRACKED_TITLES = {
  LOCATION_UNAVAILABLE: 'Referral Not Supported Region',
  REFERRAL_PLAN_INVALID: 'Referral Invalid Code',
};

/** A region that is restricted or red has a notice of its own. */
export function chooseReferralWarning(props: ReferralsToastProps) {
  const { isEligible, referralPlanError, restricted, baselCode } = props;
  // The place wins over a plan error. Null means not judged yet and gives no place warning, hence
  // the strict comparison. For a 'red' place with a plan error, this line is passed over and the
  // plan warning is returned.
  if (isEligible === false && !restricted && baselCode !== 'red') return 'LOCATION_UNAVAILABLE';
  return referralPlanError ? 'REFERRAL_PLAN_INVALID' : undefined;
}

export function ReferralsToast(props: ReferralsToastProps) {
  const { t } = useTranslation();
  const displayedIn = useRoute().name;
  const warning = chooseReferralWarning(props);

  // Reports a warning when it appears or changes, not on every render. As a hook it has to stay
  // above the early return.
  useEffect(() => {
    if (!warning) return;
    void trackingPlan.messageComponentDisplayed({
      context: 'General',
      displayedIn,
      type: 'Notification',
      title: TRACKED_TITLES[warning],
    });
  }, [warning, displayedIn]);

  if (!warning) return null;
  return (
    <Notification
      icon={Warning}
      onPress={
        warning === 'LOCATION_UNAVAILABLE' ? () => openInAppBrowser('btcOfferTerms') : undefined
      }
      size="md"
      text={t(`ONBOARDING.REFERRAL_TOASTS.${warning}.BODY`)}
      title={t(`ONBOARDING.REFERRAL_TOASTS.${warning}.TITLE`)}
      tone="warning"
    />
  );
}
