/*
 * Shows customers of the VIP tier a card for each of their account managers, with buttons to book
 * a meeting and to write an e-mail. The tier decides whether the managers are requested at all,
 * and each one loaded becomes a card. Booking opens the manager's calendar inside the app if its
 * page is allowed there, and then listens for the message that confirms the meeting. Any other
 * address is handed to the link opener, which reports nothing back to the card.
 */
import { UserCircle } from '@frontend/design-system-icons';
import {
  Button,
  Container,
  Layout,
  ListItem,
  ToastService,
} from '@frontend/design-system-ui-kit-mobile';
import { openUrlIfPossible } from '@frontend/linking';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import {
  isAllowedPage,
  useGetVipAccountManagers,
  useSupportTier,
  useTrackRMRequestInitiated,
  useTrackRMRequestSubmitted,
} from '@frontend/support-center-mobile';
import type { VipAccountManager } from '@frontend/zweb-internal-handlers';
import { useRootNavigation } from '../../../base/navigation';
import { useTranslation } from '../texts';

/** What the calendar's page posts when a meeting is booked. */
const isBooking = (message: string) => message.includes('"meeting_booked"');

/** Some mail apps take an encoded “@” for a part of the name. */
const getMailLink = (email: string) => `mailto:${encodeURIComponent(email).replaceAll('%40', '@')}`;

/**
 * Each button depends on its own value: without a meeting address or an e-mail address that button
 * is left out, and without both the whole row goes, so no empty gap remains below the name.
 */
function AccountManager({ name, email, meeting_url: meetingUrl }: VipAccountManager) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The flag is read first, so its hook runs on every render whether or not there is an address.
  // With the flag off, `booking` is undefined just as it is for a manager without a calendar.
  const booking = useBooleanFlag('enableRmBookMeeting') ? meetingUrl : undefined;
  const trackInitiated = useTrackRMRequestInitiated();
  const trackSubmitted = useTrackRMRequestSubmitted();

  function book(url: string) {
    // Counted before the page is chosen, so bookings that leave for `openUrlIfPossible` are
    // counted as started too. Only those on the in-app page can also be counted as submitted.
    void trackInitiated(name);
    if (!isAllowedPage(url)) return openUrlIfPossible(url);
    return navigation.navigate('InAppSupportCenterWebviewScreen', {
      url,
      title: name,
      // The page may post other messages as well, so only a booking is tracked and confirmed. The
      // callback travels as a route parameter and keeps the name of the manager whose button was
      // pressed.
      onMessage(message) {
        if (!isBooking(message)) return;
        void trackSubmitted(name);
        ToastService.show({ tone: 'positive', text: t('INAPP_SUPPORT_CENTER.MANAGER.BOOKED') });
      },
    });
  }

  return (
    <Container>
      <Layout gap={4}>
        <ListItem
          icon={<ListItem.CircleIcon icon={UserCircle} tone="brand" />}
          verticalPaddingSize="none"
        >
          <ListItem.Left>
            <ListItem.LeftPrimaryLabel>{name}</ListItem.LeftPrimaryLabel>
            <ListItem.SecondaryLabel>
              {t('INAPP_SUPPORT_CENTER.MANAGER.ROLE')}
            </ListItem.SecondaryLabel>
          </ListItem.Left>
        </ListItem>
        {(booking || email) && (
          <Layout gap={3} horizontal wrap>
            {booking && (
              <Button
                emphasis="medium"
                onPress={() => void book(booking)}
                size="sm"
                text={t('INAPP_SUPPORT_CENTER.MANAGER.BOOK')}
              />
            )}
            {email && (
              <Button
                emphasis="medium"
                onPress={() => void openUrlIfPossible(getMailLink(email))}
                size="sm"
                text={t('INAPP_SUPPORT_CENTER.MANAGER.WRITE')}
              />
            )}
          </Layout>
        )}
      </Layout>
    </Container>
  );
}

/** A VIP's own people. Nobody would miss them while they can't be loaded. */
export function AccountManagers() {
  const isVip = useSupportTier().tier === 'vip';
  // For other tiers the query stays disabled, so no request is made for managers they don't have.
  // The hook itself still has to run before the early return below, since hooks must keep their
  // order between renders.
  const { data } = useGetVipAccountManagers({ options: { enabled: isVip } });
  if (!isVip) return null;
  // While loading, or after a failure with nothing loaded before, `data` is undefined and nothing
  // is drawn, neither a spinner nor an error.
  return data?.managers.map((manager) => <AccountManager key={manager.id} {...manager} />);
}
