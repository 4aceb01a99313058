/*
 * Lists the ways to help and information: support, feedback, news and legal texts. Both the
 * customer's and the visitor's account screens render it, so nothing in it may count on a
 * signed-in customer. The support entry also reflects the messaging state.
 */
import { FaceSmile, FileText, Sparkles, Support } from '@frontend/design-system-icons';
import { useOpenLegalWithTarsel } from '@frontend/linking';
import { useZendeskMessagingState } from '@frontend/support-center-mobile';
import { useRootNavigation } from '../../base/navigation';
import { AccountMenu, accountTexts } from '../../customer/account';

const { useTranslation } = accountTexts;

/**
 * Selects the notes the update sheet opens with. It is a fixed string, not derived from the
 * running version.
 */
const NEWEST_NOTES = '3.0.0';

export function HelpMenu() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { openLegal } = useOpenLegalWithTarsel();
  // With 2 unread messages the support entry gets both the dot and the second label; with 0 it
  // gets neither.
  const hasAnswer = useZendeskMessagingState().unreadMessageCount > 0;
  return (
    <AccountMenu
      entries={[
        {
          icon: Support,
          label: t('ACCOUNT.SUPPORT'),
          secondaryLabel: hasAnswer ? t('ACCOUNT.SUPPORT_UNREAD') : undefined,
          showUnreadDot: hasAnswer,
          open: () => navigation.navigate('InAppSupportPortalScreen'),
        },
        {
          icon: FaceSmile,
          label: t('ACCOUNT.FEEDBACK'),
          open: () => navigation.navigate('FeedbackFullSheet'),
        },
        {
          icon: Sparkles,
          label: t('ACCOUNT.WHATS_NEW'),
          open: () => navigation.navigate('AppUpdateSheet', { updateNotesElement: NEWEST_NOTES }),
        },
        { icon: FileText, label: t('ACCOUNT.LEGAL'), open: () => void openLegal() },
      ]}
    />
  );
}
