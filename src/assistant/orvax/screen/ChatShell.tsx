import { KeyboardAwareScreen, Screen } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { useTranslation } from '../texts';

export interface ChatShellProps {
  onBack: () => void;
  /** At the end of the header. */
  headerAction?: ReactNode;
  /** Stays above the keyboard. */
  composer: ReactNode;
  children: ReactNode;
}

/** The frame of the chat: the conversation between its header and the field to write in. */
export function ChatShell({ onBack, headerAction, composer, children }: ChatShellProps) {
  const { t } = useTranslation();
  return (
    <KeyboardAwareScreen
      bottomPadding={false}
      footer={composer}
      header={
        <Screen.NavBar headerRight={headerAction} title={t('ORVAX_CHAT.TITLE')} onBack={onBack} />
      }
    >
      {children}
    </KeyboardAwareScreen>
  );
}
