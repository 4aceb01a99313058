/*
 * Offers two ways to get help, a chat and the help center, as rows of a bottom sheet. The panel
 * opens neither itself: it passes the presses on to its caller, which also tells it when the chat
 * is being opened. Both rows are drawn by `Way`, so they look and react alike.
 */
import { Book, Message } from '@frontend/design-system-icons';
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  type IconSource,
  ListItem,
  LoadingSpinner,
} from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';

/**
 * The constant and the type share a name, so one import gives both the values and their union,
 * `'deposit' | 'withdrawal'`.
 */
export const FundingContextType = { Deposit: 'deposit', Withdrawal: 'withdrawal' } as const;
export type FundingContextType = (typeof FundingContextType)[keyof typeof FundingContextType];

interface WayProps {
  icon: IconSource;
  title: string;
  description: string;
  onPress: () => void;
  isBusy?: boolean;
}

/**
 * A busy row can't be pressed again, and its spinner takes the place of the navigation hint.
 * `onPress` is wrapped so that the handler gets no arguments from the row.
 */
const Way = ({ icon, title, description, onPress, isBusy }: WayProps) => (
  <ListItem
    disabled={isBusy}
    icon={<ListItem.CircleIcon icon={icon} tone="brand" />}
    onPress={() => onPress()}
    showNavigationHint={!isBusy}
    spacingHorizontal={BOTTOM_SHEET_SPACING}
  >
    <ListItem.Left>
      <ListItem.LeftPrimaryLabel>{title}</ListItem.LeftPrimaryLabel>
      <ListItem.SecondaryLabel wrap>{description}</ListItem.SecondaryLabel>
    </ListItem.Left>
    {isBusy && <LoadingSpinner size="sm" />}
  </ListItem>
);

interface SupportPanelProps {
  context?: FundingContextType;
  /**
   * Concerns the chat row alone; the help center can still be opened meanwhile.
   */
  isChatOpening?: boolean;
  onChatPress: () => void;
  onHelpCenterPress: () => void;
}

export function SupportPanel(props: SupportPanelProps) {
  const { t } = useTranslation();
  return (
    <BottomSheet isScreensPanel title={t('FUNDING.SUPPORT.TITLE', { context: props.context })}>
      <Way
        description={t('FUNDING.SUPPORT.CHAT.DESCRIPTION')}
        icon={Message}
        isBusy={props.isChatOpening}
        onPress={props.onChatPress}
        title={t('COMMON.CONTACT_SUPPORT')}
      />
      <Way
        description={t('FUNDING.SUPPORT.HELP_CENTER.DESCRIPTION')}
        icon={Book}
        onPress={props.onHelpCenterPress}
        title={t('FUNDING.SUPPORT.HELP_CENTER.TITLE')}
      />
    </BottomSheet>
  );
}
