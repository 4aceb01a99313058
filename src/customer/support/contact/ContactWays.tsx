/*
 * Lists the ways to reach support, each shown on its own conditions from flags, sign-in,
 * eligibility and available routes. Chat brings its own section, and without chat a plain header
 * and the form take its place, so one of the two is there for everybody. Waiting times only add
 * words to the chat and call entries, and do not decide whether these appear.
 */
import { Mail, MessageDouble, Phone2 } from '@frontend/design-system-icons';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { openSupportService } from '@frontend/linking';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import {
  ContactSection,
  hasSupportDesk,
  SupportContactCard,
  useHasChat,
} from '@frontend/support-center-mobile';
import { useSelector } from 'react-redux';
import { useOptionalRoute } from '../../../base/navigation';
import { useTranslation } from '../texts';
import { useContactOptions } from '../useContactOptions';
import { useWaitTimes } from './useWaitTimes';

/** Every way to a person that this customer has. Whatever is unknown takes none of them away. */
export function ContactWays() {
  const { t } = useTranslation();
  const isSignedIn = useSelector(isAuthenticatedSelector);
  const showsChannels = useBooleanFlag('dynamicContactChannelEnabled');
  const showsConversations = useBooleanFlag('enableAllConversationsUI');
  const hasChat = useHasChat();
  const { isVoiceEligible } = useContactOptions();
  const waits = useWaitTimes();
  const openCall = useOptionalRoute('InAppSupportVoipCallScreen');
  const openConversations = useOptionalRoute('InAppSupportChatListScreen');

  // Ends in openCall itself, so besides the flag and the eligibility the route must be available,
  // and the press below can call it without another check.
  const hasCall = showsChannels && isVoiceEligible && openCall;
  const describeWait = (channel: 'chat' | 'voice') => {
    // Minutes arrive already rounded up and at least 1: 90 seconds give a count of 2, and 0
    // seconds give 1. An unknown channel gives undefined, on which the call card falls back to its
    // general description.
    const count = waits[channel];
    if (count === undefined) return undefined;
    const time = t('COMMON.TIME_FORMAT.MINUTE', { count });
    return t(`INAPP_SUPPORT_CENTER.CONTACT.WAIT_${channel}`, { time });
  };
  // A wait is told only where there is both a chat and a support desk; otherwise the line is left
  // out.
  const chatWait = hasChat && hasSupportDesk() && describeWait('chat');

  return (
    <Layout gap={4}>
      {hasChat ? (
        <ContactSection />
      ) : (
        <Text accessibilityRole="header" type="label2">
          {t('INAPP_SUPPORT_CENTER.COMMON.CONTACT_US')}
        </Text>
      )}
      {chatWait && (
        <Text spacingHorizontal={5} tone="neutral" type="body3">
          {chatWait}
        </Text>
      )}
      {hasCall && (
        <SupportContactCard
          description={describeWait('voice') ?? t('INAPP_SUPPORT_CENTER.CONTACT.CALL_DESCRIPTION')}
          icon={Phone2}
          onPress={() => openCall(undefined)}
          testID="support-contact-call"
          title={t('INAPP_SUPPORT_CENTER.CONTACT.CALL')}
        />
      )}
      {(isSignedIn || !hasChat) && (
        <SupportContactCard
          description={t('INAPP_SUPPORT_CENTER.CONTACT.FORM_DESCRIPTION')}
          icon={Mail}
          onPress={() => void openSupportService.openForm()}
          testID="support-contact-form"
          title={t('INAPP_SUPPORT_CENTER.CONTACT.FORM')}
        />
      )}
      {showsConversations && openConversations && (
        <SupportContactCard
          icon={MessageDouble}
          onPress={() => openConversations(undefined)}
          testID="support-conversations"
          title={t('INAPP_SUPPORT_CENTER.CONTACT.CONVERSATIONS')}
        />
      )}
    </Layout>
  );
}
