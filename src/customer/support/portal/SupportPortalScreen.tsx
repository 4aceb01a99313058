/*
 * Builds the support portal from a fixed table of sections, drawn one below the other in a
 * scrolling screen. Each section fetches what it needs by its own hooks and sits in its own error
 * boundary, so one that throws while rendering disappears and the rest stay usable. The screen and
 * the modal share this body and differ in the button of the navigation bar, in the layout flag and
 * in one more tracking event for the modal.
 */
import { ErrorBoundary, Layout, Screen } from '@frontend/design-system-ui-kit-mobile';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  HelpTopics,
  InAppSupportCenterRouteName,
  SupportSearchSection,
  TierHeader,
  useSupportTier,
  useTrackSupportCenterLaunched,
  useTrackSupportPortalLaunched,
} from '@frontend/support-center-mobile';
import { useReadProfile } from '@frontend/zweb-internal-handlers';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { ContactWays } from '../contact/ContactWays';
import { RestrictedAccountLockedFlatBanner } from '../restricted/RestrictedAccountLockedBanner';
import { useRestrictedAccountActive } from '../restricted/useRestrictedAccountActive';
import { UnreadMessages } from '../UnreadMessages';
import { AccountManagers } from './AccountManagers';

/**
 * Works for visitors too: signed out, the profile isn't requested, and the header gets the tier
 * with an undefined name. The same happens while the profile loads or if it has no legal name.
 */
function Greeting() {
  const isSignedIn = useSelector(isAuthenticatedSelector);
  const { data: profile } = useReadProfile({ options: { enabled: isSignedIn } });
  const { tier } = useSupportTier();
  return <TierHeader tier={tier} userName={profile?.legal_name?.first_name} />;
}

/**
 * A component of its own, so that its hook runs inside the section's error boundary and not in the
 * portal itself, where a throw would take down the whole screen.
 */
const RestrictedAccount = () =>
  useRestrictedAccountActive() ? <RestrictedAccountLockedFlatBanner /> : null;

/**
 * Tells the unread messages which screen they are shown on, since the table below renders its
 * sections without props.
 */
const UnreadSupportMessages = () => (
  <UnreadMessages screenName={InAppSupportCenterRouteName.SUPPORT_PORTAL_SCREEN} />
);

/**
 * The order here is the order on screen, as `Object.entries` keeps the insertion order of such
 * keys. Each name also serves as the React key and as the name of the error boundary.
 */
const SECTIONS = {
  RestrictedAccount,
  Greeting,
  UnreadSupportMessages,
  SupportSearchSection,
  AccountManagers,
  ContactWays,
  HelpTopics,
};

/** Where every way to help begins: an answer first, and a person right below it. */
function SupportPortal({ isModal }: { isModal: boolean }) {
  const { goBack } = useRootNavigation();
  const trackPortal = useTrackSupportPortalLaunched();
  // `void` drops the tracker's result, since an effect may return nothing but a cleanup function.
  // It runs on mount, and again only if the tracker's identity changes.
  useEffect(() => void trackPortal(), [trackPortal]);
  return (
    <Screen
      header={<Screen.NavBar {...(isModal ? { onClose: goBack } : { onBack: goBack })} />}
      isModal={isModal}
      scrollable
      spacingHorizontal={5}
      testID="SupportPortal"
    >
      <Screen.ScrollView>
        <Layout gap={7}>
          {Object.entries(SECTIONS).map(([name, Section]) => (
            <ErrorBoundary key={name} fallback={null} name={name}>
              <Section />
            </ErrorBoundary>
          ))}
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}

export const SupportPortalScreen = () => <SupportPortal isModal={false} />;

/** The same from within another flow, which goes on below it. */
export function SupportPortalModal() {
  const trackCenter = useTrackSupportCenterLaunched();
  // Comes on top of the portal's own event, so opening the modal tracks both. React runs a child's
  // effects first, so the portal is tracked before the centre.
  useEffect(() => void trackCenter(), [trackCenter]);
  return <SupportPortal isModal />;
}
